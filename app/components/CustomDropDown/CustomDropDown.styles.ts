import { StyleSheet } from 'react-native';
import { Colors, scale, type ThemeMode } from '#/shell/theme';

export const dropdownStyles = (theme: ThemeMode) =>
  StyleSheet.create({
    row: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: scale(8), height: scale(40) },
    text: { flex: 1 },
    turned: { transform: [{ rotate: '180deg' }] },
    error: { color: Colors[theme].text.textRed, lineHeight: scale(16) },
    errorInside: { maxWidth: '50%', textAlign: 'right' },
  });
