/*
 * Shows the final declaration as a checkbox, with a button to download the documents and room for
 * an error. The tick is held here and reported to the parent by an effect, while the error is the
 * parent's: it is passed in, and this section just asks for it to be cleared.
 */
import { useEffect, useEffectEvent, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { ButtonVariant, CustomButton } from '#/components/CustomButton/CustomButton';
import { CustomRadioButton } from '#/components/CustomRadioButton/CustomRadioButton';
import { CustomText } from '#/components/CustomText/CustomText';
import { StringConst } from '#/localization/texts';
import { Colors, scale, useTheme } from '#/shell/theme';

interface AdditionalAgreementSectionProps {
  /**
   * Called with false on mounting and then after each change of the tick.
   */
  setFinalAgree: (isAgreed: boolean) => void;
  downloadAllDocuments?: () => unknown;
  agreementError?: boolean;
  /**
   * Only ever called with false here; raising the error is up to the parent.
   */
  setAgreementError?: (isShown: boolean) => void;
}

/** The last word before an application is submitted. It has to be given anew each time that the page is shown. */
export function AdditionalAgreementSection({
  setFinalAgree,
  downloadAllDocuments,
  agreementError = false,
  setAgreementError,
}: AdditionalAgreementSectionProps) {
  const { theme } = useTheme();
  const [isAgreed, setAgreed] = useState(false);
  // Reads the latest callbacks without depending on them. If they were dependencies, a parent that
  // passes a new function on each render would set off the effect each time and wipe the error it
  // had just raised.
  const tell = useEffectEvent((state: boolean) => {
    setFinalAgree(state);
    setAgreementError?.(false);
  });
  // An effect rather than part of `onChange`, so that the unticked start is reported too and
  // replaces an earlier yes.
  useEffect(() => tell(isAgreed), [isAgreed]);
  return (
    <View style={styles.section}>
      <CustomButton variant={ButtonVariant.secondary} onPress={downloadAllDocuments}>
        {StringConst.Onboarding.downloadAllDocuments}
      </CustomButton>
      <CustomRadioButton
        isCheckBox
        isChecked={isAgreed}
        onChange={setAgreed}
        size={scale(24)}
        label={StringConst.Onboarding.declarationMessage}
        textProps={{ variant: 'semiBoldM' }}
        containerStyle={styles.declaration}
      />
      {agreementError && (
        <CustomText
          variant="regularS"
          aria-live="polite"
          color={Colors[theme].text.textRed}
          style={styles.error}
        >
          {StringConst.YupError.finalAgreementRequired}
        </CustomText>
      )}
    </View>
  );
}

/**
 * The negative margin pulls the error towards its checkbox: of the gap of 24, about 9 remains.
 */
const styles = StyleSheet.create({
  section: { gap: scale(24) },
  declaration: { alignItems: 'flex-start', gap: scale(10) },
  error: { marginTop: scale(-15) },
});
