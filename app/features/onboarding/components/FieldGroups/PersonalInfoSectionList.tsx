/*
 * Lists the three folding sections of personal questions, each with the form of its group, and
 * leaves the folding to GroupSections.
 */
import { personalInfoSection } from '#/features/onboarding/components/sectionNames';
import { StringConst } from '#/localization/texts';
import { FormBuilder } from './FormBuilder';
import { type GroupSection, GroupSections } from './GroupSections';

const { hintPersonalInformation, hintYourAddress } = StringConst.Onboarding;
/**
 * Taken by position, so the names in personalInfoSection have to keep this order.
 */
const [personalInformation, yourAddress, otherDetails] = personalInfoSection;

const sections: readonly GroupSection[] = [
  {
    label: personalInformation,
    hint: hintPersonalInformation,
    group: 'PersonalInfo',
    body: <FormBuilder formName="PersonalInfo" />,
  },
  {
    label: yourAddress,
    hint: hintYourAddress,
    group: 'YourAddress',
    body: <FormBuilder formName="YourAddress" />,
  },
  { label: otherDetails, group: 'OtherDetails', body: <FormBuilder formName="OtherDetails" /> },
];

/**
 * With canCloseAll, a press on the open section's header folds it away and leaves none open.
 */
export const PersonalInfoSectionList = ({ onSectionChange }: { onSectionChange?: () => void }) => (
  <GroupSections canCloseAll sections={sections} onSectionChange={onSectionChange} />
);
