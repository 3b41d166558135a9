import { StyleSheet } from 'react-native';
import { scale } from '#/shell/theme';

export const portfolioRecordStyles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: scale(8) },
  left: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: scale(10), maxWidth: '75%' },
  lines: { flex: 1, gap: scale(7) },
  line: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', columnGap: scale(5) },
  figures: { columnGap: scale(20) },
  name: { maxWidth: '70%' },
  quantity: { flexDirection: 'row', alignItems: 'center', gap: scale(5) },
  value: { alignItems: 'flex-end', gap: scale(7), maxWidth: '45%' },
});
