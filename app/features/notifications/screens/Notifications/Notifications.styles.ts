/*
 * Styles shared by the list of notifications, its cards and the settings screen, so a change to
 * `page` shows on both screens.
 */
import { StyleSheet } from 'react-native';
import { Colors, scale, type ThemeMode } from '#/shell/theme';

export const notificationsScreenStyles = (theme: ThemeMode) => {
  const { background, text } = Colors[theme];
  // The picture's radius is half its side, which makes it a circle.
  return StyleSheet.create({
    page: { flex: 1, backgroundColor: background.bgPrimary },
    fill: { flex: 1 },
    list: { flexGrow: 1, gap: scale(24), padding: scale(24) },
    card: { gap: scale(12) },
    top: { flexDirection: 'row', alignItems: 'center', gap: scale(16) },
    picture: {
      width: scale(60),
      height: scale(60),
      borderRadius: scale(30),
      backgroundColor: background.bgMoreOption,
    },
    quiet: { color: text.textDescription },
  });
};
