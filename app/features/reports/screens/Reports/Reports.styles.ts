import { StyleSheet } from 'react-native';
import { Colors, scale, type ThemeMode } from '#/shell/theme';

export const reportScreenStyles = (theme: ThemeMode) => {
  const { background, button, text } = Colors[theme];
  return StyleSheet.create({
    page: { flex: 1, backgroundColor: background.bgPrimary },
    choices: { gap: scale(20), paddingVertical: scale(24) },
    days: { flexDirection: 'row', gap: scale(16) },
    error: { color: text.textRed },
    search: { marginBottom: scale(24) },
    list: { paddingHorizontal: scale(24), paddingBottom: scale(24) },
    row: {
      flexDirection: 'row',
      alignItems: 'center',
      gap: scale(12),
      padding: scale(16),
      borderWidth: 1,
      borderRadius: scale(12),
      borderColor: button.borderOutline,
    },
    texts: { flex: 1, gap: scale(4) },
    date: { color: text.textSecondary },
    empty: { padding: scale(24), textAlign: 'center' },
  });
};
