import { StyleSheet } from 'react-native';
import { Colors, scale, type ThemeMode } from '#/shell/theme';

export const popupStyles = (theme: ThemeMode) =>
  StyleSheet.create({
    centred: { textAlign: 'center' },
    start: { alignSelf: 'flex-start', textAlign: 'left' },
    divider: { width: '100%', height: 1, backgroundColor: Colors[theme].button.borderOutline },
    buttons: { flexDirection: 'row', gap: scale(12), width: '100%' },
    button: { flex: 1 },
  });
