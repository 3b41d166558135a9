import { StyleSheet } from 'react-native';
import { Colors, scale, type ThemeMode } from '#/shell/theme';

export const dropdownStyles = (theme: ThemeMode) => {
  const { inputField, text, toast } = Colors[theme];
  return StyleSheet.create({
    label: { marginBottom: scale(8) },
    box: {
      flexDirection: 'row',
      alignItems: 'center',
      gap: scale(12),
      height: scale(56),
      paddingHorizontal: scale(20),
      borderRadius: scale(16),
      backgroundColor: inputField.bgPrimary,
    },
    disabled: { backgroundColor: inputField.bgDisabled },
    highlighted: {
      paddingHorizontal: scale(18),
      borderWidth: 1,
      borderColor: inputField.borderActive,
      backgroundColor: inputField.bgActive,
    },
    failed: {
      marginBottom: scale(4),
      paddingHorizontal: scale(18),
      borderWidth: 1,
      borderColor: toast.fail.primary,
      backgroundColor: toast.fail.secondary,
    },
    row: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: scale(8), height: scale(40) },
    text: { flex: 1 },
    turned: { transform: [{ rotate: '180deg' }] },
    error: { color: text.textRed, lineHeight: scale(16) },
    errorInside: { maxWidth: '50%', textAlign: 'right' },
  });
};
