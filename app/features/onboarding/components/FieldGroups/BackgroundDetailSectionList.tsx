/*
 * Lists four folding sections of questions, of which the first also asks for a signature. The
 * sections are handed to GroupSections, which keeps track of the open one. FormBuilder finds the
 * fields of a group in the store, while the signature is drawn apart from them, since one drawing
 * has to answer two questions. What is drawn or typed goes through answerQuestion to both, and
 * comes back to the pad through useAnswer.
 */
import { StyleSheet, View } from 'react-native';
import { QuestionSignImage } from '#/features/onboarding/components/questions/QuestionSignImage';
import { backgroundDetailsSection } from '#/features/onboarding/components/sectionNames';
import { FieldOperationType, isAnswered } from '#/features/onboarding/state/answerEntries';
import { answerQuestion } from '#/features/onboarding/state/answering';
import { FieldSelectors, questionsOf } from '#/features/onboarding/state/fieldGroups';
import type { QuestionInfo } from '#/features/onboarding/state/formRecord';
import { OnboardingSelectors } from '#/features/onboarding/state/onboardingSelectors';
import { useAnswer } from '#/features/onboarding/state/useAnswer';
import { StringConst } from '#/localization/texts';
import { useAppSelector } from '#/services/store';
import { scale } from '#/shell/theme';
import { FormBuilder } from './FormBuilder';
import { type GroupSection, GroupSections } from './GroupSections';

/** The person's background, and their signature, which is that of their tax form too. */
export function BackgroundDetailSubSection() {
  const { SignatureImage = '', BeneficialSignPhoto = '' } = useAppSelector(FieldSelectors.getFieldIds);
  const questions = useAppSelector(OnboardingSelectors.getQuestionList);
  // The question that comes first lends its answer to the pad; the other one just receives the
  // same value. If the form has neither, `first` is undefined and no pad is shown.
  const [first, ...others] = questionsOf([SignatureImage, BeneficialSignPhoto], questions);
  return (
    <View style={styles.section}>
      <FormBuilder formName="BackgroundDetails" />
      {first && <Signature question={first} others={others} />}
    </View>
  );
}

function Signature({ question, others }: { question: QuestionInfo; others: readonly QuestionInfo[] }) {
  // Spread before `question` and `onChange` below, so that those two win over anything of the same
  // name in it.
  const answer = useAnswer(question);
  const isSaved = answer.type === FieldOperationType.SAVED && isAnswered(answer.value);
  return (
    <QuestionSignImage
      {...answer}
      question={question}
      onChange={(given) => {
        // Only what the service holds has to be taken back there, not what was drawn before the last letter.
        const signature = given ?? (isSaved ? undefined : '');
        // Both questions get the same value in one go, or the two signatures would drift apart. A
        // cleared pad gives undefined to both if the first is saved, and an empty text otherwise.
        for (const signed of [question, ...others]) answerQuestion(signed, signature);
      }}
    />
  );
}

export const KYCSubSection = () => <FormBuilder formName="KYC" />;

const { claimOfTax, fatcaCrs, hintKycVerification } = StringConst.Onboarding;
/**
 * Taken by position, so the order of the names in backgroundDetailsSection matters here.
 */
const [backgroundDetails, kycVerification] = backgroundDetailsSection;

/**
 * The order counts: GroupSections opens the section at index 0 at the start.
 */
const sections: readonly GroupSection[] = [
  {
    label: backgroundDetails,
    group: 'BackgroundDetails',
    isSigned: true,
    body: <BackgroundDetailSubSection />,
  },
  { label: kycVerification, hint: hintKycVerification, group: 'KYC', body: <KYCSubSection /> },
  { label: claimOfTax, group: 'ClaimTax', body: <FormBuilder showLabel formName="ClaimTax" /> },
  { label: fatcaCrs, group: 'FatcaCrs', body: <FormBuilder showLabel formName="FatcaCrs" /> },
];

/**
 * Without canCloseAll, a press on the open section's header leaves it open.
 */
export const BackgroundDetailSectionList = ({ onSectionChange }: { onSectionChange?: () => void }) => (
  <GroupSections sections={sections} onSectionChange={onSectionChange} />
);

const styles = StyleSheet.create({ section: { gap: scale(24) } });
