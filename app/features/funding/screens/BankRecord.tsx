import { StyleSheet, View } from 'react-native';
import { CustomText } from '#/components/CustomText/CustomText';
import { PressableOpacity } from '#/components/PressableOpacity/PressableOpacity';
import type { BankEntries } from '#/features/funding/state/linkedBanks';
import { Svgs } from '#/shell/icons';
import { extractBankDetails } from '#/shell/text';
import { Colors, scale, type ThemeMode, useTheme } from '#/shell/theme';

interface BankRecordProps {
  nickname?: BankEntries['nickname'];
  isSelected: boolean;
  onSelected: () => void;
}

/** One of the banks that money can go to or come from. */
export function BankRecord({ nickname = '', isSelected, onSelected }: BankRecordProps) {
  const { theme, styles } = useTheme(bankRecordStyles);
  const { bankName, accountNumber } = extractBankDetails(nickname);
  const Mark = isSelected ? Svgs.RadioSelectedIcon : Svgs.RadioUnselectedIcon;
  return (
    <PressableOpacity role="radio" aria-checked={isSelected} onPress={onSelected} style={styles.row}>
      <Mark width={scale(24)} height={scale(24)} color={Colors[theme].button.bgPrimary} />
      <View style={styles.texts}>
        <CustomText variant="semiBoldL">{bankName.toUpperCase()}</CustomText>
        <CustomText style={styles.number}>{`****${accountNumber}`}</CustomText>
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
