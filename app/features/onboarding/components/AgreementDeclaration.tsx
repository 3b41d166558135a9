/*
 * Gathers the questions marked as agreements from the whole form and puts the final declaration
 * below them. The download button sits in the declaration, but the documents belong to the fields,
 * so a press travels through this component by way of a ref.
 */
import { useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { CustomText } from '#/components/CustomText/CustomText';
import { OnboardingSelectors } from '#/features/onboarding/state/onboardingSelectors';
import { StringConst } from '#/localization/texts';
import { useAppSelector } from '#/services/store';
import { scale } from '#/shell/theme';
import { AdditionalAgreementSection } from './AdditionalAgreementSection';
import { FormFields, type FormFieldsHandle } from './FormFields/FormFields';

/** All agreements of the form with the declaration under them, wherever they stand in it. */
export function AgreementDeclaration({ setFinalAgree }: { setFinalAgree: (isAgreed: boolean) => void }) {
  // Null until the fields are mounted; the `?.` below turns a press before that into nothing.
  const fields = useRef<FormFieldsHandle>(null);
  // The full list is read and filtered while rendering, which keeps the form's order but gives
  // `FormFields` a new array each time.
  const questions = useAppSelector(OnboardingSelectors.getQuestionList);
  return (
    <View style={styles.section}>
      <CustomText role="heading" variant="h3">
        {StringConst.Onboarding.agreementNDeclaration}
      </CustomText>
      <FormFields
        ref={fields}
        questionList={questions.filter(({ isAgreementType }) => isAgreementType)}
        containerStyle={styles.fields}
      />
      <AdditionalAgreementSection
        setFinalAgree={setFinalAgree}
        downloadAllDocuments={() => fields.current?.downloadAllDocuments()}
      />
    </View>
  );
}

const styles = StyleSheet.create({ section: { gap: scale(24) }, fields: { gap: scale(12) } });
