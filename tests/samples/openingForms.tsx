import { type ReactNode, type RefObject, useRef, useState } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { CustomText } from '#/components/CustomText/CustomText';
import { AgreementDeclaration } from '#/features/onboarding/components/FieldGroups/AgreementDeclaration';
import { BackgroundDetailSectionList } from '#/features/onboarding/components/FieldGroups/BackgroundDetailSectionList';
import { NominationDetails } from '#/features/onboarding/components/FieldGroups/NominationDetails';
import { PersonalInfoSectionList } from '#/features/onboarding/components/FieldGroups/PersonalInfoSectionList';
import { useQuestionList } from '#/features/onboarding/components/FieldGroups/useQuestionList';
import { FooterButton } from '#/features/onboarding/components/FooterButton';
import { FormFields } from '#/features/onboarding/components/FormFields/FormFields';
import { SectionList } from '#/features/onboarding/components/SectionList';
import { onboardingSectionList } from '#/features/onboarding/components/sectionNames';
import { FieldSelectors } from '#/features/onboarding/state/fieldGroups';
import { type FormPage, FormResponse } from '#/features/onboarding/state/formRecord';
import { OnboardingActions } from '#/features/onboarding/state/onboardingSlice';
import { CountryResponse } from '#/features/onboarding/state/places';
import { IdFormModel } from '#/features/onboarding/state/requests';
import { store } from '#/root/store';
import { useAppSelector } from '#/services/store';
import { countryList } from '../../sandbox/opening/countries';
import { nonResidentForm, residentForm } from '../../sandbox/opening/forms';
import { SampleFormData } from '../../sandbox/opening/sampleForm';
import type { Samples } from './stage';

const form = new IdFormModel();

/** Puts into the store what the service would answer. */
function load(response: FormResponse) {
  const { formListRequest, getCountryRequest } = OnboardingActions;
  store.dispatch(formListRequest.pending('form', form));
  store.dispatch(formListRequest.fulfilled({ response, request: form }, 'form', form));
  const countries = CountryResponse.withInit({ status: true, countries: countryList });
  store.dispatch(getCountryRequest.pending('countries', undefined));
  store.dispatch(
    getCountryRequest.fulfilled({ response: countries, request: undefined }, 'countries', undefined),
  );
}

interface LoadedProps {
  response: FormResponse;
  scrollRef?: RefObject<ScrollView | null>;
  children: ReactNode;
}

function Loaded({ response, scrollRef, children }: LoadedProps) {
  useState(() => load(response));
  return (
    <ScrollView
      ref={scrollRef}
      style={styles.screen}
      contentContainerStyle={styles.page}
      keyboardShouldPersistTaps="handled"
    >
      {children}
    </ScrollView>
  );
}

function Page({ page, response }: { page: FormPage; response: FormResponse }) {
  const scroll = useRef<ScrollView>(null);
  return (
    <Loaded response={response} scrollRef={scroll}>
      {page.formSectionList.map(({ getId, label, questionList }) => [
        <CustomText key={getId} variant="h5">
          {label}
        </CustomText>,
        <FormFields key={`${getId} questions`} questionList={questionList} scrollRef={scroll} />,
      ])}
    </Loaded>
  );
}

const sample = FormResponse.withInit(SampleFormData);
/** Its agreements have short names, as those of the forms in use. */
const resident = FormResponse.withInit({ form: residentForm });
const steps = [
  <PersonalInfoSectionList key="person" />,
  <BackgroundDetailSectionList key="background" />,
  <NominationDetails key="nominees" />,
  <AgreementDeclaration key="agreements" setFinalAgree={() => undefined} />,
];

interface StepFooterProps {
  step: number;
  setStep: (step: number) => void;
}

/** Only a step that needs nothing more leads to the next. */
function StepFooter({ step, setStep }: StepFooterProps) {
  const { answerData, questionList, isFormFilled } = useQuestionList();
  const ids = useAppSelector(FieldSelectors.getSectionWiseFields)[step] ?? [];
  return (
    <FooterButton
      showSecondaryButton={step > 0}
      onPrevious={() => setStep(step - 1)}
      onPress={() => {
        if (isFormFilled(ids, answerData, questionList)) setStep(step + 1);
      }}
    />
  );
}

/** The groups as the four steps of a questionnaire. */
function Steps({ first }: { first: number }) {
  const [step, setStep] = useState(first);
  return (
    <>
      <SectionList activeIndex={step} />
      {steps[step]}
      <StepFooter step={step} setStep={setStep} />
    </>
  );
}

const fieldGroups: Samples = Object.fromEntries(
  onboardingSectionList.map((name, index) => [
    `Field groups/${name}`,
    () => (
      <Loaded response={name === onboardingSectionList[3] ? resident : sample}>
        <Steps first={index} />
      </Loaded>
    ),
  ]),
);

/** Every page of the forms that the sandbox hands out, as "Form 210/Nomination Details". */
const forms: Samples = Object.fromEntries(
  [residentForm, nonResidentForm, SampleFormData.form].flatMap((built) => {
    const response = FormResponse.withInit({ form: built });
    return response.getData.formPages.map((page) => [
      `Form ${built.id}/${page.pageName}`,
      () => <Page page={page} response={response} />,
    ]);
  }),
);

export const openingForms: Samples = { ...forms, ...fieldGroups };

const styles = StyleSheet.create({
  screen: { backgroundColor: '#ffffff' },
  page: { gap: 24, padding: 24 },
});
