import { StyleSheet, View } from 'react-native';
import Animated from 'react-native-reanimated';
import { Colors, scale, type ThemeMode, useTheme } from '#/shell/theme';

/** Sheets that fly from one folder into another, for as long as documents are fetched. */
export function DocFetch() {
  const { styles } = useTheme(docFetchStyles);
  return (
    <View aria-hidden style={styles.scene}>
      <View style={[styles.folder, styles.left]} />
      {delays.map((animationDelay) => (
        <Animated.View key={animationDelay} style={[styles.sheet, flying, { animationDelay }]}>
          <View style={styles.line} />
          <View style={styles.line} />
          <View style={[styles.line, styles.shortLine]} />
        </Animated.View>
      ))}
      <View style={[styles.folder, styles.right]} />
    </View>
  );
}

const delays = ['0ms', '1000ms', '2000ms'] as const;
const at = (x: number, y: number, turn: number) => [
  { translateX: scale(x) },
  { translateY: scale(y) },
  { rotate: `${turn}deg` },
];
const flying = {
  animationName: {
    from: { opacity: 0, transform: at(-100, 20, -24) },
    '15%': { opacity: 1, transform: at(-76, -40, -16) },
    '50%': { opacity: 1, transform: at(0, -90, 0) },
    '85%': { opacity: 1, transform: at(76, -40, 16) },
    to: { opacity: 0, transform: at(100, 20, 24) },
  },
  animationDuration: '3000ms',
  animationIterationCount: 'infinite',
  animationTimingFunction: 'linear',
} as const;

const docFetchStyles = (theme: ThemeMode) => {
  const { background, button } = Colors[theme];
  return StyleSheet.create({
    scene: { width: scale(300), height: scale(300), alignItems: 'center', justifyContent: 'center' },
    folder: {
      position: 'absolute',
      bottom: scale(60),
      width: scale(96),
      height: scale(72),
      borderRadius: scale(10),
    },
    left: { left: 0, backgroundColor: button.bgSecondary },
    right: { right: 0, backgroundColor: background.bgBrand },
    sheet: {
      position: 'absolute',
      gap: scale(8),
      width: scale(64),
      height: scale(80),
      padding: scale(10),
      borderWidth: 1,
      borderRadius: scale(8),
      borderColor: button.bgPrimary,
      opacity: 0,
      backgroundColor: background.card,
    },
    line: { height: scale(5), borderRadius: scale(3), backgroundColor: button.bgSecondary },
    shortLine: { width: '60%' },
  });
};
