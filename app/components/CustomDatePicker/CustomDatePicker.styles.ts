import { StyleSheet } from 'react-native';
import { scale } from '#/shell/theme';

export const datePickerStyles = StyleSheet.create({
  press: { flex: 1, flexDirection: 'row', alignItems: 'center', alignSelf: 'stretch', gap: scale(12) },
  text: { flex: 1 },
  icon: { marginRight: scale(-8) },
});
