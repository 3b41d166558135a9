import { StyleSheet, View } from 'react-native';
import { CustomButton } from '#/components/CustomButton/CustomButton';
import { CustomText } from '#/components/CustomText/CustomText';
import { PressableOpacity } from '#/components/PressableOpacity/PressableOpacity';
import { AddBankSheet } from '#/features/funding/screens/AddBankSheet';
import { BankBox } from '#/features/funding/screens/BankBox';
import { CustomScrollWithIndicator } from '#/features/funding/screens/CustomScrollWithIndicator';
import { Header } from '#/features/funding/screens/Header';
import { useAddBank } from '#/features/funding/screens/useAddBank';
import { StringConst } from '#/localization/texts';
import { Svgs } from '#/shell/icons';
import { Colors, scale, type ThemeMode, useTheme } from '#/shell/theme';
import { HDFCDepositScreen } from './HDFCDepositScreen';
import { useDepositFunds } from './useDepositFunds';

const { BankDetails, DepositFunds } = StringConst;

/** Where money comes in: from one of the linked banks, through the payment provider or by a transfer of one's own. */
export function DepositFundScreen() {
  const { theme, styles } = useTheme(depositFundScreenStyles);
  const { choice, bankKey, isProviderBank, handlePreviewUserManual } = useDepositFunds();
  const newBank = useAddBank();
  return (
    <View style={styles.page}>
      <Header title={DepositFunds.title} />
      <CustomScrollWithIndicator contentContainerStyle={styles.content}>
        <BankBox choice={choice}>
          <PressableOpacity onPress={newBank.onShowAddPopUp} style={styles.add}>
            <Svgs.AddSquareIcon width={scale(24)} height={scale(24)} color={Colors[theme].text.textBrand} />
            <CustomText variant="semiBoldL" style={styles.addText}>
              {BankDetails.addNewBank}
            </CustomText>
          </PressableOpacity>
        </BankBox>
        {choice.selectedID !== undefined &&
          (isProviderBank ? (
            <HDFCDepositScreen selectedID={choice.selectedID} bankName={bankKey} />
          ) : (
            <CustomButton onPress={handlePreviewUserManual}>{DepositFunds.downloadInstructions}</CustomButton>
          ))}
      </CustomScrollWithIndicator>
      <AddBankSheet form={newBank} />
    </View>
  );
}

const depositFundScreenStyles = (theme: ThemeMode) =>
  StyleSheet.create({
    page: { flex: 1, backgroundColor: Colors[theme].background.bgPrimary },
    content: { gap: scale(24), padding: scale(25) },
    add: { flexDirection: 'row', alignItems: 'center', gap: scale(12), minHeight: scale(48) },
    addText: { color: Colors[theme].text.textBrand },
  });
