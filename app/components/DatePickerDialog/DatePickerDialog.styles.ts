import { StyleSheet } from 'react-native';
import { Colors, scale, type ThemeMode, width } from '#/shell/theme';

export const ROW = scale(40, true);
/** Rows that a wheel shows above the chosen one, and as many below it. */
export const ROWS_ABOVE = 2;

export const datePickerDialogStyles = (theme: ThemeMode) => {
  const { background, button, text } = Colors[theme];
  return StyleSheet.create({
    card: {
      gap: scale(20),
      width: Math.min(width - scale(48), scale(360)),
      padding: scale(20),
      borderRadius: scale(24),
      backgroundColor: background.bgModal,
    },
    wheels: { flexDirection: 'row' },
    band: {
      position: 'absolute',
      top: ROW * ROWS_ABOVE,
      left: 0,
      right: 0,
      height: ROW,
      borderRadius: scale(10),
      backgroundColor: button.bgSecondary,
    },
    wheel: { height: ROW * (2 * ROWS_ABOVE + 1) },
    item: { alignItems: 'center', justifyContent: 'center', height: ROW },
    otherItem: { color: text.textTertiary },
    buttons: { flexDirection: 'row', gap: scale(12) },
    button: { flex: 1 },
  });
};
