import { StyleSheet } from 'react-native';
import { ApplicationStyles, Colors, type ThemeMode } from '#/shell/theme';

export const popupStyles = (theme: ThemeMode) =>
  StyleSheet.create({
    centred: { textAlign: 'center' },
    start: { alignSelf: 'flex-start', textAlign: 'left' },
    divider: { width: '100%', height: 1, backgroundColor: Colors[theme].button.borderOutline },
    buttons: { ...ApplicationStyles.viewStyle.buttonRow, width: '100%' },
    button: ApplicationStyles.viewStyle.buttonInRow,
  });
