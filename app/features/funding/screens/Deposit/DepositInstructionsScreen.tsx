import { StyleSheet, View } from 'react-native';
import { CustomButton } from '#/components/CustomButton/CustomButton';
import { CustomHeader } from '#/components/CustomHeader/CustomHeader';
import { CustomIndicator } from '#/components/CustomIndicator/CustomIndicator';
import { CustomText } from '#/components/CustomText/CustomText';
import { PdfView } from '#/components/PdfView/PdfView';
import { StringConst } from '#/localization/texts';
import { Colors, scale, type ThemeMode, useTheme } from '#/shell/theme';
import { useDepositInstructions } from './useDepositInstructions';

const { ApiError, DepositFunds } = StringConst;

/** How to send money from a bank by hand: its manual, to be read here or to be kept. */
export function DepositInstructionsScreen() {
  const { styles } = useTheme(depositInstructionsStyles);
  const { isLoading, document, downloadUserManual } = useDepositInstructions();
  if (isLoading)
    return (
      <View style={[styles.page, styles.center]}>
        <CustomIndicator size="large" />
      </View>
    );
  return (
    <View style={styles.page}>
      <CustomHeader showBack title={DepositFunds.instructions} />
      {document ? (
        <View style={styles.document}>
          <PdfView data={document} title={DepositFunds.instructions} />
        </View>
      ) : (
        <View style={[styles.document, styles.center]}>
          <CustomText>{ApiError.somethingWentWrong}</CustomText>
        </View>
      )}
      <View style={styles.bar}>
        <CustomButton onPress={downloadUserManual}>{DepositFunds.downloadInstructionsOnly}</CustomButton>
      </View>
    </View>
  );
}

const depositInstructionsStyles = (theme: ThemeMode) =>
  StyleSheet.create({
    page: { flex: 1, backgroundColor: Colors[theme].background.bgPrimary },
    center: { alignItems: 'center', justifyContent: 'center' },
    document: { flex: 1 },
    bar: { padding: scale(25), paddingTop: scale(16) },
  });
