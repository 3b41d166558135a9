import { StyleSheet, View } from 'react-native';
import Animated from 'react-native-reanimated';
import { CustomText } from '#/components/CustomText/CustomText';
import { StringConst } from '#/localization/texts';
import { Svgs } from '#/shell/icons';
import { Colors, scale, type ThemeMode, useTheme } from '#/shell/theme';

const { Common } = StringConst;

/** How the documents look where the consent is given: the tick comes on both, again and again. */
export function DocumentChoice() {
  const { styles, theme } = useTheme(documentChoiceStyles);
  return (
    <View aria-hidden style={styles.card}>
      {[Common.aadhar, Common.pan].map((name, index) => (
        <View key={name} style={styles.row}>
          <View style={styles.box}>
            <Animated.View style={[ticking, { animationDelay: `${index * 400}ms` }]}>
              <Svgs.CheckIcon width={scale(18)} height={scale(18)} color={Colors[theme].background.bgBrand} />
            </Animated.View>
          </View>
          <View style={styles.lines}>
            <CustomText variant="boldM">{name}</CustomText>
            <View style={styles.line} />
            <View style={[styles.line, styles.shortLine]} />
          </View>
        </View>
      ))}
    </View>
  );
}

const ticking = {
  animationName: {
    from: { opacity: 0 },
    '20%': { opacity: 0 },
    '30%': { opacity: 1 },
    '90%': { opacity: 1 },
    to: { opacity: 0 },
  },
  animationDuration: '3200ms',
  animationIterationCount: 'infinite',
} as const;

const documentChoiceStyles = (theme: ThemeMode) => {
  const { background, button } = Colors[theme];
  return StyleSheet.create({
    card: {
      alignSelf: 'stretch',
      flexShrink: 1,
      justifyContent: 'space-evenly',
      height: scale(232),
      padding: scale(16),
      borderRadius: scale(16),
      backgroundColor: background.bgMoreOption,
    },
    row: {
      flexDirection: 'row',
      alignItems: 'center',
      gap: scale(16),
      padding: scale(16),
      borderRadius: scale(12),
      backgroundColor: background.card,
    },
    box: {
      width: scale(24),
      height: scale(24),
      alignItems: 'center',
      justifyContent: 'center',
      borderWidth: 2,
      borderRadius: scale(6),
      borderColor: background.bgBrand,
    },
    lines: { flex: 1, gap: scale(6) },
    line: { height: scale(6), borderRadius: scale(3), backgroundColor: button.borderOutline },
    shortLine: { width: '60%' },
  });
};
