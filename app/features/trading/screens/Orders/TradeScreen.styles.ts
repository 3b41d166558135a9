import { StyleSheet } from 'react-native';
import { Colors, scale, type ThemeMode } from '#/shell/theme';

export const tradeListStyles = (theme: ThemeMode) =>
  StyleSheet.create({
    screen: { flex: 1, backgroundColor: Colors[theme].background.bgPrimary },
    fill: { flex: 1 },
    chips: { gap: scale(8), paddingHorizontal: scale(20), paddingVertical: scale(8) },
    tools: { gap: scale(8), paddingHorizontal: scale(20), paddingVertical: scale(8) },
    legend: {
      flexDirection: 'row',
      alignItems: 'center',
      alignSelf: 'flex-end',
      gap: scale(6),
      minHeight: 44,
    },
    loading: { paddingHorizontal: scale(20) },
    // The hill of the tab bar lies over the end of the list.
    list: { paddingHorizontal: scale(20), paddingBottom: scale(50) },
    empty: { paddingTop: scale(24), gap: scale(24) },
  });
