import { StyleSheet } from 'react-native';
import { ApplicationStyles, Colors, Fonts, scale, type ThemeMode } from '#/shell/theme';

export const agreementFloatingStyles = (theme: ThemeMode) => {
  const { common } = Colors[theme];
  const { buttonShadow, screen } = ApplicationStyles.viewStyle;
  // The card is white in both themes.
  const { textPrimary } = Colors.light.text;
  return StyleSheet.create({
    screen: {
      ...screen,
      justifyContent: 'center',
      paddingHorizontal: scale(40),
    },
    dimmed: { ...StyleSheet.absoluteFill, backgroundColor: 'rgba(0, 0, 0, 0.4)' },
    card: {
      // Nothing else tells it from a white screen that shows through.
      ...buttonShadow,
      maxHeight: '60%',
      padding: scale(20),
      paddingBottom: scale(10),
      borderRadius: scale(15),
      backgroundColor: common.white,
    },
    title: { marginBottom: scale(20), color: textPrimary, fontSize: scale(25) },
    loading: { gap: scale(10), alignItems: 'center', marginVertical: scale(40) },
    loadingText: { color: textPrimary },
    spinner: { color: common.gray500 },
    page: { flexGrow: 0, marginBottom: scale(10) },
    pageContent: { paddingBottom: scale(20) },
    text: { color: textPrimary, fontSize: scale(14), lineHeight: scale(22), textAlign: 'justify' },
    failure: { marginBottom: scale(20), color: 'red' },
    h1: { marginBottom: 10, fontFamily: Fonts.bold, fontSize: 20 },
    h2: { marginBottom: 8, fontFamily: Fonts.bold, fontSize: 18 },
    p: { marginBottom: 8 },
  });
};
