import { StyleSheet } from 'react-native';
import { Colors, scale, type ThemeMode } from '#/shell/theme';

export const headerStyles = (theme: ThemeMode) =>
  StyleSheet.create({
    row: {
      flexDirection: 'row',
      alignItems: 'center',
      gap: scale(16),
      width: '100%',
      minHeight: scale(24),
      paddingHorizontal: scale(24),
      backgroundColor: Colors[theme].background.bgPrimary,
    },
    title: { flex: 1 },
    lonelyTitle: { marginRight: scale(30) },
    right: { marginLeft: 'auto' },
  });
