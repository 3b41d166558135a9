import { StyleSheet } from 'react-native';
import { Colors, scale, type ThemeMode } from '#/shell/theme';

export const datePickerStyles = (theme: ThemeMode) => {
  const { inputField, text, toast } = Colors[theme];
  return StyleSheet.create({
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
    failed: {
      marginBottom: scale(4),
      paddingHorizontal: scale(18),
      borderWidth: 1,
      borderColor: toast.fail.primary,
      backgroundColor: toast.fail.secondary,
    },
    focused: {
      paddingHorizontal: scale(18),
      borderWidth: 1,
      borderColor: inputField.borderActive,
      backgroundColor: inputField.bgActive,
    },
    press: { flex: 1, flexDirection: 'row', alignItems: 'center', alignSelf: 'stretch', gap: scale(12) },
    text: { flex: 1 },
    icon: { marginRight: scale(-8) },
    error: { color: text.textRed },
  });
};
