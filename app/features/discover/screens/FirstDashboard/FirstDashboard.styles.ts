import { StyleSheet } from 'react-native';
import { ApplicationStyles, Colors, scale, type ThemeMode, width } from '#/shell/theme';

const { buttonShadow, centerAlign } = ApplicationStyles.viewStyle;
const SIDE = scale(24);
export const PAGER_WIDTH = width - 2 * SIDE;

export const dashboardStyles = (theme: ThemeMode) =>
  StyleSheet.create({
    screen: { flex: 1, backgroundColor: Colors[theme].background.bgPrimary },
    page: { gap: scale(20), paddingVertical: scale(12), paddingHorizontal: SIDE },
    // A pager takes the height that it is given.
    pager: { height: scale(420) },
    stocks: { flex: 1, justifyContent: 'space-evenly' },
  });

export const headerStyles = () =>
  StyleSheet.create({
    block: { gap: scale(16), paddingBottom: scale(20), paddingHorizontal: SIDE },
    // In a browser the picture would take its own size, and the header with it.
    picture: { width: '100%', height: '100%' },
    pair: { flexDirection: 'row' },
  });

export const cardStyles = (theme: ThemeMode) =>
  StyleSheet.create({
    card: {
      ...buttonShadow,
      padding: scale(16),
      borderRadius: scale(12),
      backgroundColor: Colors[theme].background.card,
    },
    title: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
    line: { marginVertical: scale(12) },
  });

export const rowStyles = (theme: ThemeMode) =>
  StyleSheet.create({
    row: { flexDirection: 'row', gap: scale(12) },
    line: { marginVertical: scale(12) },
    picture: {
      width: scale(100),
      height: scale(100),
      borderRadius: scale(12),
      backgroundColor: Colors[theme].inputField.bgPrimary,
    },
    texts: { flex: 1, gap: scale(4) },
    lesson: { flexDirection: 'row', alignItems: 'center', gap: scale(12), minHeight: scale(60) },
    shelf: { marginTop: scale(12) },
    videos: { gap: scale(12) },
    video: { width: scale(160) },
  });

export const marketInsightsStyles = (theme: ThemeMode) =>
  StyleSheet.create({
    panel: {
      gap: scale(16),
      padding: scale(16),
      borderRadius: scale(12),
      backgroundColor: Colors[theme].background.bgBrand,
    },
    tiles: { flexDirection: 'row', justifyContent: 'space-between' },
    tile: {
      ...centerAlign,
      gap: scale(6),
      width: scale(75),
      height: scale(68),
      borderRadius: scale(12),
      backgroundColor: '#ffffff',
    },
  });
