import { StyleSheet } from 'react-native';
import { ApplicationStyles, Colors, scale, type ThemeMode } from '#/shell/theme';

/** The look that forms share. */
export const formStyles = (theme: ThemeMode) =>
  StyleSheet.create({
    ...ApplicationStyles.viewStyle,
    page: { flex: 1, backgroundColor: Colors[theme].background.bgPrimary },
    form: { gap: scale(20) },
    heading: { gap: scale(10), marginBottom: scale(8) },
    footer: { padding: scale(25), paddingTop: scale(12) },
    link: { color: Colors[theme].text.textBrand },
  });
