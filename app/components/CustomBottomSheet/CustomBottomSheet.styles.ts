import { StyleSheet } from 'react-native';
import { Colors, scale, type ThemeMode } from '#/shell/theme';

export const bottomSheetStyles = (theme: ThemeMode) => {
  const { background, common } = Colors[theme];
  return StyleSheet.create({
    background: {
      backgroundColor: background.bgModal,
      borderColor: background.border,
      borderWidth: 1,
      borderRadius: 0,
      borderTopLeftRadius: scale(32),
      borderTopRightRadius: scale(32),
    },
    handle: { alignItems: 'center', paddingVertical: scale(10) },
    handleBar: {
      width: scale(40),
      height: scale(3),
      borderRadius: scale(2),
      backgroundColor: background.toggleBorder,
    },
    fill: { flex: 1 },
    content: {
      alignItems: 'center',
      gap: scale(24),
      width: '100%',
      paddingTop: scale(8),
      paddingHorizontal: scale(24),
      paddingBottom: scale(30),
    },
    dim: { flex: 1, backgroundColor: common.modalBg },
  });
};
