import { StyleSheet } from 'react-native';
import { scale } from '#/shell/theme';

export const stockRecordStyles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: scale(8) },
  item: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: scale(8), minHeight: 44 },
  wideGap: { gap: scale(10) },
  texts: { flex: 1, gap: scale(6), maxWidth: '75%' },
  name: { fontSize: scale(15) },
  symbol: { fontSize: scale(12) },
  price: { gap: scale(6), alignItems: 'flex-end', marginLeft: 'auto' },
});
