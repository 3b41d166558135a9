import { StyleSheet } from 'react-native';
import { ApplicationStyles, Colors, scale, type ThemeMode } from '#/shell/theme';

/** The boxes of a code and of a PIN. */
export const otpContainerStyles = (theme: ThemeMode) => {
  const { inputField, button, text } = Colors[theme];
  const box = {
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderRadius: scale(16),
    borderColor: button.borderOutline,
    backgroundColor: inputField.bgPrimary,
  } as const;
  return StyleSheet.create({
    row: { flexDirection: 'row', justifyContent: 'center', gap: scale(8) },
    pinCodeContainerStyle: { ...box, width: scale(70), height: scale(60) },
    pinCodeSixContainerStyle: { ...box, width: scale(50), height: scale(50) },
    focusedPinCodeContainerStyle: {
      borderColor: inputField.borderActive,
      backgroundColor: inputField.bgActive,
    },
    focusStickStyle: { width: 1.5, height: scale(16), backgroundColor: text.textPrimary },
    pinCodeTextStyle: { ...ApplicationStyles.textStyle.h4, color: text.textPrimary },
    dot: { width: 12, height: 12, borderRadius: 6, backgroundColor: text.textPrimary },
    entry: {
      ...StyleSheet.absoluteFill,
      color: 'transparent',
      backgroundColor: 'transparent',
      // So small, on so high a line, that a tap on any box leaves the caret behind the last digit.
      fontSize: 1,
      lineHeight: scale(60),
      outlineStyle: 'solid',
      outlineWidth: 0,
    },
  });
};

export const otpViewStyles = (theme: ThemeMode) =>
  StyleSheet.create({
    container: { gap: scale(40) },
    texts: { alignItems: 'center', gap: scale(16) },
    brand: { color: Colors[theme].button.bgPrimary },
  });
