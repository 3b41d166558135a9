import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { CustomText } from '#/components/CustomText/CustomText';
import type { useBankChoice } from '#/features/funding/state/useBankList';
import { StringConst } from '#/localization/texts';
import { Colors, scale, type ThemeMode, useTheme } from '#/shell/theme';
import { BankRecord } from './BankRecord';
import { UnknownBanks } from './UnknownBanks';

interface BankBoxProps {
  choice: ReturnType<typeof useBankChoice>;
  /** Stands below the banks. */
  children?: ReactNode;
}

/** The approved banks, of which one is chosen, and below them those that wait. */
export function BankBox({ choice, children }: BankBoxProps) {
  const { styles } = useTheme(bankBoxStyles);
  return (
    <View style={styles.section}>
      <CustomText role="heading" variant="h6">
        {StringConst.DepositFunds.selectBankAccount}
      </CustomText>
      <View role="radiogroup" style={styles.box}>
        <UnknownBanks />
        {/* Whoever has just linked their first bank would else see nothing of it, and link it again. */}
        {[...choice.approved, ...choice.pending].map((bank) => (
          <BankRecord
            key={bank.entryId}
            bank={bank}
            isSelected={bank === choice.selected}
            onSelected={() => choice.onUpdateSelection(bank.entryId)}
          />
        ))}
        {children}
      </View>
    </View>
  );
}

const bankBoxStyles = (theme: ThemeMode) =>
  StyleSheet.create({
    section: { gap: scale(12) },
    box: {
      gap: scale(8),
      padding: scale(16),
      borderWidth: 1,
      borderRadius: scale(16),
      borderColor: Colors[theme].button.borderOutline,
    },
  });
