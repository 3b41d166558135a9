import { StyleSheet, View } from 'react-native';
import { CustomButton } from '#/components/CustomButton/CustomButton';
import { CustomInput } from '#/components/CustomInput/CustomInput';
import { CustomSafeAreaView } from '#/components/CustomSafeAreaView/CustomSafeAreaView';
import { CustomText } from '#/components/CustomText/CustomText';
import { InfoWrapper } from '#/features/discover/components/InfoWrapper/InfoWrapper';
import { BankBox } from '#/features/funding/screens/BankBox';
import { Header } from '#/features/funding/screens/Header';
import { UnknownBanks } from '#/features/funding/screens/UnknownBanks';
import { FundSelector } from '#/features/funding/state/fundSlice';
import { StringConst } from '#/localization/texts';
import { useAppSelector } from '#/services/store';
import { Svgs } from '#/shell/icons';
import { Colors, scale, type ThemeMode, useTheme } from '#/shell/theme';
import { useWithdrawalFunds } from './useWithdrawalFunds';

const { Common, DepositFunds, WithdrawFunds } = StringConst;

/** Where money goes out, to one of the linked banks. */
export function WithdrawFundScreen() {
  const { theme, styles } = useTheme(withdrawFundScreenStyles);
  const { bankList, choice, withdrawLoading, ...form } = useWithdrawalFunds();
  const areBanksKnown = useAppSelector(FundSelector.areBanksKnown);
  return (
    <View style={styles.page}>
      <Header title={WithdrawFunds.title} />
      <CustomSafeAreaView scrollEnabled>
        {bankList.length ? (
          <View style={styles.form}>
            <CustomInput placeholder={Common.amount} keyboardType="decimal-pad" {...form.field('amount')} />
            <BankBox choice={choice} />
            <InfoWrapper
              isSimple
              Icon={
                <Svgs.InfoCircleIcon
                  width={scale(18)}
                  height={scale(18)}
                  color={Colors[theme].common.gray600}
                />
              }
              label={DepositFunds.withdrawFundInfo}
            />
            <CustomButton
              isLoading={withdrawLoading}
              disabled={withdrawLoading || choice.selectedID === undefined || !form.values.amount?.trim()}
              onPress={form.handleSubmit}
            >
              {Common.continue}
            </CustomButton>
          </View>
        ) : (
          <View style={styles.nothing}>
            <UnknownBanks />
            {areBanksKnown && (
              <CustomText variant="mediumL" textAlign="center">
                {DepositFunds.noBankAccountsAdded}
              </CustomText>
            )}
          </View>
        )}
      </CustomSafeAreaView>
    </View>
  );
}

const withdrawFundScreenStyles = (theme: ThemeMode) =>
  StyleSheet.create({
    page: { flex: 1, backgroundColor: Colors[theme].background.bgPrimary },
    form: { gap: scale(20) },
    nothing: { marginTop: scale(40) },
  });
