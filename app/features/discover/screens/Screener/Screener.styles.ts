import { StyleSheet } from 'react-native';
import { Colors, scale, type ThemeMode } from '#/shell/theme';

export const screenerStyles = (theme: ThemeMode) =>
  StyleSheet.create({
    page: { flex: 1, backgroundColor: Colors[theme].background.bgPrimary },
    choice: { paddingHorizontal: scale(24) },
    list: { gap: scale(24), padding: scale(20) },
    empty: { padding: scale(24), textAlign: 'center' },
    chips: { flexDirection: 'row', gap: scale(8) },
    block: { gap: scale(12) },
    industry: {
      flexDirection: 'row',
      justifyContent: 'space-between',
      gap: scale(12),
      paddingVertical: scale(10),
      borderBottomWidth: 1,
      borderColor: Colors[theme].button.borderOutline,
    },
    name: { flex: 1 },
  });
