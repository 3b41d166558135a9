import { StyleSheet } from 'react-native';
import { ApplicationStyles, Colors, scale, type ThemeMode } from '#/shell/theme';

export const applicationListStyles = (theme: ThemeMode) => {
  const { background, button, text } = Colors[theme];
  return StyleSheet.create({
    ...ApplicationStyles.viewStyle,
    page: { flex: 1, backgroundColor: background.bgPrimary },
    status: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: scale(20) },
    pill: {
      justifyContent: 'center',
      minHeight: scale(28),
      paddingHorizontal: scale(16),
      borderRadius: scale(14),
    },
    centred: { textAlign: 'center' },
    support: { textAlign: 'center', color: text.textSecondary },
    list: { gap: scale(16), padding: scale(25) },
    card: {
      gap: scale(12),
      padding: scale(16),
      borderWidth: 1,
      borderRadius: scale(16),
      borderColor: button.borderOutline,
      backgroundColor: background.card,
    },
    row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: scale(12) },
    name: { flex: 1 },
    delete: { color: text.textBrand },
    number: { textTransform: 'uppercase' },
  });
};
