import { StyleSheet } from 'react-native';
import { Colors, scale, type ThemeMode } from '#/shell/theme';

export const WatchListV2Style = (theme: ThemeMode) =>
  StyleSheet.create({
    screen: { flex: 1, backgroundColor: Colors[theme].background.bgPrimary },
    chipRow: { flexGrow: 0, minHeight: scale(54) },
    chips: { gap: scale(8), paddingHorizontal: scale(20), paddingVertical: scale(8) },
    title: { marginTop: scale(8), paddingHorizontal: scale(20) },
    tools: {
      flexDirection: 'row',
      alignItems: 'center',
      gap: scale(12),
      paddingHorizontal: scale(20),
      paddingVertical: scale(12),
    },
    search: { flex: 1 },
    loading: { paddingHorizontal: scale(20) },
    // The hill of the tab bar lies over the end of the list.
    list: { paddingHorizontal: scale(20), paddingBottom: scale(50) },
    empty: { paddingTop: scale(24), gap: scale(24) },
  });
