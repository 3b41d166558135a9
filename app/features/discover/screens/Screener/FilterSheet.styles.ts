import { StyleSheet } from 'react-native';
import { Colors, scale, type ThemeMode } from '#/shell/theme';

export const filterSheetStyles = (theme: ThemeMode) => {
  const { button, text } = Colors[theme];
  return StyleSheet.create({
    sheet: { alignItems: 'stretch', gap: scale(16), paddingHorizontal: scale(20) },
    columns: { flex: 1, flexDirection: 'row' },
    criteria: { flex: 1, borderRightWidth: 1, borderColor: button.borderOutline },
    criterion: { justifyContent: 'center', minHeight: scale(48), paddingRight: scale(8) },
    editor: { flexGrow: 0, width: '60%', paddingLeft: scale(16) },
    block: { gap: scale(12), paddingBottom: scale(16) },
    conditions: { flexDirection: 'row', flexWrap: 'wrap', columnGap: scale(16) },
    condition: { minHeight: scale(44) },
    day: { flexDirection: 'row' },
    caption: { marginBottom: scale(8) },
    error: { color: text.textRed },
  });
};
