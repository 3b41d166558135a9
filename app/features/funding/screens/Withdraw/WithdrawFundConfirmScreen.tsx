import { Image, StyleSheet, View } from 'react-native';
import { CustomButton } from '#/components/CustomButton/CustomButton';
import { CustomHeader } from '#/components/CustomHeader/CustomHeader';
import { CustomSafeAreaView } from '#/components/CustomSafeAreaView/CustomSafeAreaView';
import { CustomText } from '#/components/CustomText/CustomText';
import { LabelValue } from '#/features/funding/screens/LabelValue';
import { toCurrencyFormat } from '#/localization/formats';
import { StringConst } from '#/localization/texts';
import { navigateWithParam, useRouteParams } from '#/shell/navigation';
import { AppRoute } from '#/shell/routes';
import { Colors, scale, type ThemeMode, useTheme } from '#/shell/theme';

const { BankDetails, Common, DepositFunds, WithdrawFunds } = StringConst;

/** Shows a withdrawal once more before the code that it needs. */
export function WithdrawFundConfirmScreen() {
  const { styles } = useTheme(confirmStyles);
  const params = useRouteParams(AppRoute.WITHDRAW_FUNDS_CONFIRM);
  const { amount = '', bankName, city, bankLogo, accountName = '', bankIFSC = '', accountNo = '' } = params;
  return (
    <View style={styles.page}>
      <CustomHeader showBack title={WithdrawFunds.title} />
      <CustomSafeAreaView scrollEnabled>
        <View style={styles.content}>
          <View>
            <CustomText variant="h3">{toCurrencyFormat(amount)}</CustomText>
            <CustomText style={styles.hint}>{WithdrawFunds.willBeTransferredAccount}</CustomText>
          </View>
          <View style={styles.bank}>
            <Image source={{ uri: bankLogo }} style={styles.logo} />
            <CustomText variant="semiBoldL">{`${bankName} - ${city}`}</CustomText>
          </View>
          <CustomText role="heading" variant="h6">
            {DepositFunds.selectBankAccount}
          </CustomText>
          <LabelValue label={Common.name} value={accountName} />
          <LabelValue label={BankDetails.ifscCode} value={bankIFSC} />
          <LabelValue label={BankDetails.accountNumber} value={accountNo} />
        </View>
      </CustomSafeAreaView>
      <View style={styles.footer}>
        <CustomButton
          onPress={() =>
            navigateWithParam(AppRoute.VERIFY_OTP, { ...params, routeName: AppRoute.WITHDRAW_FUNDS })
          }
        >
          {Common.confirm}
        </CustomButton>
      </View>
    </View>
  );
}

const confirmStyles = (theme: ThemeMode) =>
  StyleSheet.create({
    page: { flex: 1, backgroundColor: Colors[theme].background.bgPrimary },
    content: { gap: scale(20) },
    hint: { color: Colors[theme].common.gray600 },
    bank: { flexDirection: 'row', alignItems: 'center', gap: scale(12) },
    logo: { width: scale(25), height: scale(25) },
    footer: { padding: scale(25), paddingTop: scale(12) },
  });
