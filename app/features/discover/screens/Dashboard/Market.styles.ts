import { StyleSheet } from 'react-native';
import { MarketColors } from '#/features/discover/state/marketColors';
import { scale } from '#/shell/theme';

/** The market's own colours are the same in every theme, and so is what stands on them. */
export const marketStyles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    alignSelf: 'center',
    width: '90%',
    minHeight: scale(48),
    paddingHorizontal: scale(16),
    paddingVertical: scale(8),
    borderBottomLeftRadius: scale(16),
    borderBottomRightRadius: scale(16),
  },
  barTexts: { flex: 1, gap: scale(2) },
  black: { color: '#000000' },
  turned: { transform: [{ rotate: '180deg' }] },
  line: { flexDirection: 'row', alignItems: 'center', gap: scale(6), flexShrink: 1 },
  dotBox: { alignItems: 'center', justifyContent: 'center', width: scale(20), height: scale(20) },
  halo: { position: 'absolute', width: scale(12), height: scale(12), borderRadius: scale(6), opacity: 0.4 },
  dot: { width: scale(8), height: scale(8), borderRadius: scale(4) },

  status: { alignSelf: 'stretch', gap: scale(16) },
  reason: { padding: scale(12), borderRadius: scale(12), backgroundColor: MarketColors.marketLightGray },
  card: { borderWidth: 1, borderRadius: scale(14), borderColor: MarketColors.marketLightGray },
  row: { gap: scale(4), padding: scale(12) },
  nextRow: { borderTopWidth: 1, borderColor: MarketColors.marketLightGray },
  rowTitle: { flexDirection: 'row', alignItems: 'center', gap: scale(8) },
  span: { marginLeft: scale(28) },
  gray: { color: MarketColors.marketDarkGray },
  tag: { paddingHorizontal: scale(8), paddingVertical: scale(2), borderRadius: scale(8) },
  white: { color: '#ffffff' },
  holiday: { alignItems: 'flex-start', gap: scale(8) },
  holidayTag: { backgroundColor: '#000000' },

  timeline: { gap: scale(8) },
  ends: { flexDirection: 'row', justifyContent: 'space-between' },
  track: { flexDirection: 'row', gap: 3, height: scale(8), marginTop: scale(12) },
  segment: { borderRadius: scale(4) },
  pointer: { position: 'absolute', top: scale(-12), marginLeft: scale(-5), alignItems: 'center' },
  marker: { width: scale(3), height: scale(6) },
  triangle: {
    borderTopWidth: scale(6),
    borderLeftWidth: scale(5),
    borderRightWidth: scale(5),
    borderColor: 'transparent',
  },
  labels: { height: scale(18) },
  label: {
    position: 'absolute',
    width: scale(64),
    marginLeft: scale(-32),
    color: MarketColors.marketDarkGray,
  },
});
