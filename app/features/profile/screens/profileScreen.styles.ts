import { StyleSheet } from 'react-native';
import { Colors, scale, type ThemeMode } from '#/shell/theme';

export const profileScreenStyles = (theme: ThemeMode) =>
  StyleSheet.create({
    page: { flex: 1, backgroundColor: Colors[theme].background.bgPrimary },
    rows: { gap: scale(24), padding: scale(24) },
    section: { gap: scale(24) },
    divider: { marginVertical: 0 },
    fields: { gap: scale(20) },
    /** Nothing can be changed, but all of it is there to be read, on a box that is light in both themes. */
    value: { color: Colors.light.inputField.text },
  });
