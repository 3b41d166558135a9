import { StyleSheet } from 'react-native';
import { Colors, scale, type ThemeMode } from '#/shell/theme';

export const toastStyles = (theme: ThemeMode) =>
  StyleSheet.create({
    place: { position: 'absolute', right: 0, bottom: 0, left: 0 },
    box: {
      gap: scale(12),
      paddingHorizontal: scale(16),
      paddingTop: scale(16),
      borderTopLeftRadius: scale(8),
      borderTopRightRadius: scale(8),
    },
    text: { color: Colors[theme].text.textWhite },
    lonely: { textAlign: 'center' },
    swipeArea: { position: 'absolute', top: 0, right: scale(50), bottom: 0, left: 0 },
  });
