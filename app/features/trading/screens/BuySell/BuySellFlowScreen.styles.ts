import { StyleSheet } from 'react-native';
import { Colors, scale, type ThemeMode } from '#/shell/theme';

export const tradeStyles = (theme: ThemeMode) => {
  const { background, button, common, text } = Colors[theme];
  const frame = {
    padding: scale(16),
    borderWidth: 1,
    borderRadius: scale(16),
    borderColor: button.borderOutline,
    backgroundColor: background.card,
  };
  return StyleSheet.create({
    screen: { flex: 1, backgroundColor: background.bgPrimary },
    form: { ...frame, gap: scale(16) },
    power: {
      ...frame,
      flexDirection: 'row',
      alignItems: 'center',
      justifyContent: 'space-between',
      marginTop: scale(16),
    },
    footer: { paddingTop: scale(12), paddingHorizontal: scale(25) },
    buy: { backgroundColor: common.success },
    sell: { backgroundColor: common.error },
    /** The preview sheet. */
    sheet: { gap: scale(12), alignItems: 'stretch' },
    line: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: scale(12) },
    company: { flex: 1, alignItems: 'center' },
    divider: { marginVertical: 0 },
    buttons: { flexDirection: 'row', gap: scale(12) },
    button: { flex: 1 },
    /** The order-received screen. */
    result: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: scale(16), padding: scale(25) },
    picture: { width: scale(180), height: scale(180) },
    quantity: { ...frame, alignItems: 'center', gap: scale(4), minWidth: scale(160) },
    brand: { color: text.textBrand },
    links: { gap: scale(12), paddingHorizontal: scale(25) },
  });
};
