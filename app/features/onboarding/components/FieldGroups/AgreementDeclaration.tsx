/*
 * Puts the final declaration below the agreement questions, which `FormBuilder` finds by the form
 * name "Agreement"; nothing is read from the store here. The answer to the declaration goes
 * straight to the parent through `setFinalAgree`.
 */
import { useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { CustomText } from '#/components/CustomText/CustomText';
import { AdditionalAgreementSection } from '#/features/onboarding/components/AdditionalAgreementSection';
import type { FormFieldsHandle } from '#/features/onboarding/components/FormFields/FormFields';
import { StringConst } from '#/localization/texts';
import { scale } from '#/shell/theme';
import { FormBuilder } from './FormBuilder';

/** All agreements of the form with the declaration under them, wherever they stand in it. */
export function AgreementDeclaration({ setFinalAgree }: { setFinalAgree: (isAgreed: boolean) => void }) {
  // Typed as the handle of `FormFields` although it is given to `FormBuilder`, which therefore has
  // to offer `downloadAllDocuments` on it. Until it is set, a press on the download button does
  // nothing.
  const fields = useRef<FormFieldsHandle>(null);
  return (
    <View style={styles.section}>
      <CustomText role="heading" variant="h3">
        {StringConst.Onboarding.agreementNDeclaration}
      </CustomText>
      <FormBuilder ref={fields} formName="Agreement" containerStyle={styles.fields} />
      <AdditionalAgreementSection
        setFinalAgree={setFinalAgree}
        downloadAllDocuments={() => fields.current?.downloadAllDocuments()}
      />
    </View>
  );
}

const styles = StyleSheet.create({ section: { gap: scale(24) }, fields: { gap: scale(12) } });
