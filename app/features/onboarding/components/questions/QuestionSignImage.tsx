import { StyleSheet, View } from 'react-native';
import { CustomInput } from '#/components/CustomInput/CustomInput';
import { CustomText } from '#/components/CustomText/CustomText';
import { Divider } from '#/components/Divider/Divider';
import { FileAnswer } from '#/features/onboarding/components/FileAnswer';
import { FieldOperationType } from '#/features/onboarding/state/answerEntries';
import { ADVISOR_AGREEMENT_SYSTEM_IDS } from '#/features/onboarding/state/identifiers';
import { StringConst } from '#/localization/texts';
import { stripHtml } from '#/shell/text';
import { Colors, Fonts, scale, type ThemeMode, useTheme } from '#/shell/theme';
import { QuestionError } from './QuestionError';
import { QuestionFile } from './QuestionFile';
import type { QuestionProps } from './questionProps';
import { useSignature } from './useSignature';

/** A signature: a name that is typed and drawn, or a picture. */
export function QuestionSignImage(props: QuestionProps) {
  const { styles } = useTheme(signatureStyles);
  const { question, value, type, onChange, apiError } = props;
  const signature = useSignature(props);
  const { signName, isUploaded, isTyped } = signature;
  const isSaved = type === FieldOperationType.SAVED && isUploaded;
  const isNamed = signName !== '';
  const picture = isNamed || isTyped ? '' : value;
  const isAgreement = question.systemIdentifier === ADVISOR_AGREEMENT_SYSTEM_IDS;
  return (
    <View style={styles.question}>
      {isAgreement && (
        <View style={styles.agreement}>
          <CustomText variant="semiBoldL">{question.label}</CustomText>
          <CustomText>{stripHtml(question.descriptionText)}</CustomText>
        </View>
      )}
      {isSaved ? (
        <View>
          {!isAgreement && <CustomText variant="semiBoldL">{question.apiLabel}</CustomText>}
          <FileAnswer answer={value} onDelete={() => onChange()} />
        </View>
      ) : (
        <>
          <CustomInput
            ref={props.ref}
            placeholder={StringConst.Onboarding.enterYourNameForSign}
            autoCorrect={false}
            defaultValue={signName}
            onChangeText={signature.type}
            onSubmitEditing={props.onSubmitEditing}
            highlighted={props.isHighlighted}
            disabled={isUploaded}
          />
          <View ref={signature.box} collapsable={false} style={styles.signature}>
            <CustomText numberOfLines={1} adjustsFontSizeToFit variant="h3" style={styles.name}>
              {signName}
            </CustomText>
          </View>
          <View style={styles.or}>
            <Divider style={styles.line} />
            <CustomText variant="mediumM">{StringConst.Common.or.toUpperCase()}</CustomText>
            <Divider style={styles.line} />
          </View>
          <QuestionFile {...props} value={picture} disabled={isNamed} apiError={undefined} />
        </>
      )}
      <QuestionError text={apiError} />
    </View>
  );
}

const signatureStyles = (theme: ThemeMode) => {
  const { common, inputField } = Colors[theme];
  return StyleSheet.create({
    question: { gap: scale(12) },
    agreement: { gap: scale(4) },
    // What is signed is black on white, whatever the theme.
    signature: {
      justifyContent: 'center',
      height: scale(70),
      paddingHorizontal: scale(12),
      borderWidth: 1,
      borderRadius: scale(16),
      borderColor: inputField.bgDisabled,
      backgroundColor: common.white,
    },
    name: { color: common.black, fontFamily: Fonts.signFont, textAlign: 'center' },
    or: { flexDirection: 'row', alignItems: 'center', gap: scale(12) },
    line: { flex: 1, width: undefined, marginVertical: 0 },
  });
};
