import { StyleSheet } from 'react-native';
import { Colors, scale, type ThemeMode } from '#/shell/theme';

export const portfolioStyles = (theme: ThemeMode) => {
  const { background, inputField, text, toast, common } = Colors[theme];
  return StyleSheet.create({
    screen: { flex: 1, backgroundColor: background.bgPrimary },
    cards: {
      flexDirection: 'row',
      flexWrap: 'wrap',
      gap: scale(10),
      padding: scale(20),
      paddingTop: scale(8),
    },
    card: {
      flexGrow: 1,
      flexBasis: '45%',
      gap: scale(6),
      padding: scale(14),
      borderRadius: scale(14),
      backgroundColor: inputField.bgPrimary,
    },
    label: { color: text.textSecondary },
    tools: { gap: scale(12), paddingHorizontal: scale(20), paddingBottom: scale(12) },
    loading: { paddingHorizontal: scale(20) },
    // The hill of the tab bar lies over the end of the list.
    list: { paddingHorizontal: scale(20), paddingBottom: scale(50) },
    empty: { gap: scale(12) },

    popup: { alignSelf: 'stretch', gap: scale(16) },
    line: { flexDirection: 'row', justifyContent: 'space-between', gap: scale(12) },
    name: { flex: 1, gap: scale(4) },
    price: { alignItems: 'flex-end', gap: scale(4) },
    change: { flexDirection: 'row', alignItems: 'center', gap: scale(4) },
    button: { flexBasis: '48%', alignItems: 'center', paddingVertical: scale(12), borderRadius: scale(12) },
    sell: { backgroundColor: toast.fail.primary },
    buy: { backgroundColor: toast.success.primary },
    buttonText: { color: common.white },
    link: {
      flexDirection: 'row',
      alignItems: 'center',
      justifyContent: 'center',
      gap: scale(6),
      minHeight: scale(44),
    },
    linkText: { color: text.textBrand },
  });
};
