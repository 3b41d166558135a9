import { StyleSheet } from 'react-native';
import { ApplicationStyles, Colors, scale, type ThemeMode } from '#/shell/theme';

const { centerAlign } = ApplicationStyles.viewStyle;
const SIDE = scale(16);

export const dashboardV2Styles = (theme: ThemeMode) =>
  StyleSheet.create({ screen: { flex: 1, backgroundColor: Colors[theme].background.bgPrimary } });

export const headerStyles = () =>
  StyleSheet.create({
    block: { gap: scale(16), paddingBottom: scale(16), overflow: 'hidden' },
    bar: { paddingHorizontal: SIDE },
  });

const TILE = scale(132);
const TILE_GAP = scale(10);
/** From the start of one tile to that of the next. */
export const TILE_STEP = TILE + TILE_GAP;

export const highlightStyles = (theme: ThemeMode) => {
  const { card } = Colors[theme].background;
  return StyleSheet.create({
    strip: { flexDirection: 'row', alignItems: 'center', gap: scale(6), paddingHorizontal: scale(6) },
    tiles: { gap: TILE_GAP },
    tile: { gap: scale(4), width: TILE, padding: scale(10), borderRadius: scale(12), backgroundColor: card },
    arrow: { width: scale(28), height: scale(28) },
    circle: { ...centerAlign, borderRadius: scale(14), backgroundColor: card },
    turned: { transform: [{ rotate: '180deg' }] },
  });
};

export const stocksTabStyles = () =>
  StyleSheet.create({
    page: { gap: scale(16), paddingTop: scale(8), paddingBottom: scale(40), paddingHorizontal: SIDE },
    cards: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'space-between', rowGap: scale(12) },
  });

export const stockTabHeaderStyles = (theme: ThemeMode) =>
  StyleSheet.create({
    box: {
      gap: scale(12),
      padding: scale(12),
      borderWidth: 1,
      borderRadius: scale(14),
      borderColor: Colors[theme].button.borderOutline,
    },
    title: {
      flexDirection: 'row',
      alignItems: 'center',
      justifyContent: 'space-between',
      minHeight: scale(32),
    },
  });

export const cardStyles = (theme: ThemeMode) =>
  StyleSheet.create({
    card: {
      gap: scale(6),
      width: '47%',
      maxHeight: scale(200),
      padding: scale(10),
      borderWidth: 1,
      borderRadius: scale(12),
      borderColor: Colors[theme].button.borderOutline,
      backgroundColor: Colors[theme].background.card,
    },
    ends: { flexDirection: 'row', justifyContent: 'space-between', gap: scale(6) },
    symbol: { flexShrink: 1 },
    line: { marginVertical: scale(2) },
    foot: { flexDirection: 'row', alignItems: 'center' },
    turned: { transform: [{ rotate: '180deg' }] },
  });
