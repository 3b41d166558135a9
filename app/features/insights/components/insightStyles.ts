import { StyleSheet } from 'react-native';
import { Colors, scale, type ThemeMode } from '#/shell/theme';

/** Of the pages with examples, which are lists of pairs. */
export const insightStyles = (theme: ThemeMode) => {
  const { background, common, text } = Colors[theme];
  return StyleSheet.create({
    screen: { flex: 1, backgroundColor: background.bgPrimary },
    list: { paddingVertical: scale(20), paddingHorizontal: scale(20) },
    record: { gap: scale(8) },
    ends: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: scale(12) },
    fill: { flex: 1 },
    slot: { width: scale(40), height: scale(40) },
    smallSlot: { width: scale(24), height: scale(24) },
    date: { color: common.gray600 },
    quiet: { color: text.textSecondary },
    tiles: { gap: scale(12), paddingVertical: scale(8) },
    tile: {
      justifyContent: 'center',
      gap: scale(6),
      width: scale(120),
      height: scale(81),
      paddingHorizontal: scale(14),
      borderWidth: 1,
      borderRadius: scale(20),
      borderColor: background.border,
      backgroundColor: background.card,
    },
    brand: { color: text.textBrand },
  });
};
