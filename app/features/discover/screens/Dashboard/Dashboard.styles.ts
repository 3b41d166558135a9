import { StyleSheet } from 'react-native';
import { ApplicationStyles, Colors, scale, type ThemeMode, width } from '#/shell/theme';

export const dashboardStyles = (theme: ThemeMode) => {
  const { background, button, inputField, text } = Colors[theme];
  return StyleSheet.create({
    screen: { flex: 1, backgroundColor: background.bgPrimary },
    // The hill of the tab bar lies over the end of the page.
    page: { gap: scale(15), paddingBottom: scale(100) },
    chips: { gap: scale(8), paddingHorizontal: scale(20) },
    section: { gap: scale(12), paddingHorizontal: scale(20) },
    heading: {
      flexDirection: 'row',
      alignItems: 'center',
      justifyContent: 'space-between',
      minHeight: scale(36),
    },
    // As high as the rows and the link that will stand there: what is below must not move away from under a finger.
    quotedList: { minHeight: scale(393) },
    viewAll: {
      ...ApplicationStyles.viewStyle.centerAlign,
      flexDirection: 'row',
      gap: scale(6),
      minHeight: scale(44),
    },
    brand: { color: text.textBrand },
    tiles: { flexDirection: 'row', flexWrap: 'wrap', gap: scale(12) },
    tile: {
      alignItems: 'center',
      justifyContent: 'center',
      gap: scale(10),
      width: (width - scale(65)) / 3,
      minHeight: scale(140),
      padding: scale(6),
      borderWidth: 1,
      borderRadius: scale(14),
      borderColor: button.borderOutline,
    },
    news: { flexDirection: 'row', gap: scale(12), minHeight: scale(90), paddingVertical: scale(5) },
    picture: { width: scale(80), height: scale(80), borderRadius: 8, backgroundColor: inputField.bgPrimary },
    headline: { flex: 1, justifyContent: 'space-between' },
    source: { flexDirection: 'row', justifyContent: 'space-between', gap: scale(8) },
    quiet: { color: text.textSecondary },
  });
};
