import { StyleSheet, View } from 'react-native';
import { CustomText } from '#/components/CustomText/CustomText';
import { PressableOpacity } from '#/components/PressableOpacity/PressableOpacity';
import { type BankEntries, isPending } from '#/features/funding/state/linkedBanks';
import { Svgs } from '#/shell/icons';
import { extractBankDetails } from '#/shell/text';
import { Colors, scale, type ThemeMode, useTheme } from '#/shell/theme';
import { PendingTag } from './PendingTag';

interface BankRecordProps {
  bank: BankEntries;
  isSelected: boolean;
  onSelected: () => void;
}

/** One of the banks that money can go to or come from, once it is approved. */
export function BankRecord({ bank, isSelected, onSelected }: BankRecordProps) {
  const { theme, styles } = useTheme(bankRecordStyles);
  const { bankName, accountNumber } = extractBankDetails(bank.nickname);
  const isWaiting = isPending(bank);
  const { button, common } = Colors[theme];
  const Mark = isSelected ? Svgs.RadioSelectedIcon : Svgs.RadioUnselectedIcon;
  return (
    <PressableOpacity
      role="radio"
      aria-checked={isSelected}
      disabled={isWaiting}
      onPress={onSelected}
      style={styles.row}
    >
      <Mark width={scale(24)} height={scale(24)} color={isWaiting ? common.gray600 : button.bgPrimary} />
      <View style={styles.texts}>
        <CustomText variant="semiBoldL">{bankName.toUpperCase()}</CustomText>
        <CustomText style={styles.number}>{`****${accountNumber}`}</CustomText>
        {isWaiting && <PendingTag />}
      </View>
    </PressableOpacity>
  );
}

const bankRecordStyles = (theme: ThemeMode) =>
  StyleSheet.create({
    row: { flexDirection: 'row', alignItems: 'center', gap: scale(12), minHeight: scale(48) },
    texts: { flex: 1, gap: scale(2) },
    number: { color: Colors[theme].text.textSecondary },
  });
