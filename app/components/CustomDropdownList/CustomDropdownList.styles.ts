import { StyleSheet } from 'react-native';
import { Colors, scale, type ThemeMode } from '#/shell/theme';

export const dropdownListStyles = (theme: ThemeMode) => {
  const { common, text } = Colors[theme];
  return StyleSheet.create({
    box: {
      flexDirection: 'row',
      alignItems: 'center',
      justifyContent: 'space-between',
      height: scale(50),
      paddingHorizontal: scale(12),
      borderWidth: 1,
      borderColor: common.disabled,
      borderRadius: scale(12),
    },
    text: { flexShrink: 1 },
    turned: { transform: [{ rotate: '180deg' }] },
    list: { maxHeight: scale(200), marginTop: scale(10) },
    longList: { maxHeight: scale(380) },
    listEnd: { paddingBottom: scale(20) },
    row: {
      width: '100%',
      marginBottom: scale(5),
      paddingHorizontal: scale(12),
      paddingVertical: scale(10),
      borderWidth: 1,
      borderColor: common.disabled,
      borderRadius: scale(10),
    },
    checkBoxRow: { height: scale(32), marginBottom: scale(5), padding: scale(4) },
    checkBox: { paddingBottom: scale(12) },
    checkBoxLabel: { color: text.textPrimary, fontWeight: '600' },
  });
};
