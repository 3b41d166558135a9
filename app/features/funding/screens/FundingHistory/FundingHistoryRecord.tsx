import { StyleSheet, View } from 'react-native';
import { CustomText } from '#/components/CustomText/CustomText';
import { mapStatus } from '#/features/funding/state/fundingHistory';
import { formattedDate } from '#/localization/dates';
import { cut } from '#/shell/money';
import { Colors, scale, type ThemeMode, useTheme } from '#/shell/theme';

interface FundingHistoryRecordProps {
  status?: string;
  amount?: number;
  /** As its service sends it, and the pattern in which that is written. */
  createdOn?: string;
  pattern: string;
  id?: string;
}

/** One deposit or withdrawal. */
export function FundingHistoryRecord({
  status,
  amount,
  createdOn = '',
  pattern,
  id,
}: FundingHistoryRecordProps) {
  const { styles } = useTheme(recordStyles);
  const group = mapStatus(status);
  const isGood = group === 'Initiated' || group === 'Success';
  return (
    <View style={styles.row}>
      <View style={styles.start}>
        <CustomText variant="semiBoldS" style={[styles.badge, isGood ? styles.good : styles.bad]}>
          {group}
        </CustomText>
        <CustomText variant="boldL">{typeof amount === 'number' ? cut(amount) : ''}</CustomText>
      </View>
      <View style={styles.end}>
        <CustomText variant="mediumM">{formattedDate(createdOn, pattern)}</CustomText>
        <CustomText variant="regularS" style={styles.id}>
          {id}
        </CustomText>
      </View>
    </View>
  );
}

const recordStyles = (theme: ThemeMode) => {
  const { common, text, toast } = Colors[theme];
  return StyleSheet.create({
    row: { flexDirection: 'row', justifyContent: 'space-between', gap: scale(12) },
    start: { alignItems: 'flex-start', gap: scale(6) },
    end: { flexShrink: 1, alignItems: 'flex-end', gap: scale(6) },
    badge: {
      minWidth: scale(64),
      paddingVertical: scale(3),
      paddingHorizontal: scale(8),
      borderRadius: scale(8),
      textAlign: 'center',
    },
    good: { color: common.success, backgroundColor: toast.success.secondary },
    bad: { color: text.textRed, backgroundColor: toast.fail.secondary },
    id: { color: text.textSecondary },
  });
};
