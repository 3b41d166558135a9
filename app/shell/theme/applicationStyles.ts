import { StyleSheet } from 'react-native';
import { globalMetrics, scale } from './metrics';

/** Names under which the font files are registered. */
export const Fonts = Object.freeze({
  bold: 'Urbanist-Bold',
  semiBold: 'Urbanist-SemiBold',
  medium: 'Urbanist-Medium',
  regular: 'Urbanist-Regular',
  signFont: 'GreatVibes-Regular',
} as const);

const sizes = { XS: scale(10), S: scale(12), M: scale(14), L: scale(16), XL: scale(18) };
type Size = keyof typeof sizes;
type Family = 'bold' | 'semiBold' | 'medium' | 'regular';
export type TextVariant = `${Family}${Size}` | 'h1' | 'h2' | 'h3' | 'h4' | 'h5' | 'h6';

const textStyle = {} as Record<TextVariant, { fontFamily: string; fontSize: number }>;
for (const family of ['bold', 'semiBold', 'medium', 'regular'] as const)
  for (const size of Object.keys(sizes) as Size[])
    textStyle[`${family}${size}`] = { fontFamily: Fonts[family], fontSize: sizes[size] };
for (const [name, size] of Object.entries({ h1: 48, h2: 40, h3: 32, h4: 24, h5: 20, h6: 18 }))
  textStyle[name as TextVariant] = { fontFamily: Fonts.bold, fontSize: scale(size) };

/** The styles that screens share; most style sheets start from a copy of `viewStyle`. */
export const ApplicationStyles = Object.freeze({
  viewStyle: StyleSheet.create({
    buttonShadow: {
      elevation: 4,
      shadowColor: 'black',
      shadowOffset: { width: 0, height: 2 },
      shadowOpacity: 0.23,
      shadowRadius: 2.62,
    },
    /** Buttons stand side by side while their labels fit, as larger letters may not: then the last stands on top. */
    buttonRow: { flexDirection: 'row', flexWrap: 'wrap-reverse', gap: scale(12) },
    buttonInRow: { flexGrow: 1, flexShrink: 1, minWidth: '48%' },
    centerAlign: { alignItems: 'center', justifyContent: 'center' },
    containerGap: { gap: scale(globalMetrics.isAndroid ? 3 : 4) },
    flexColumn: { flexDirection: 'column' },
    flexRow: { flexDirection: 'row' },
    hitSlot: { top: scale(10), bottom: scale(10), left: scale(16), right: scale(16) },
    pressableTopMargin: { marginTop: scale(-3) },
    screen: { flex: 1 },
    /**
     * Makes a line of text 44 high for the finger and leaves its looks. Most of that lies below: a link mostly stands
     * close under a button or a field, and must take nothing of that.
     */
    touchRoom: {
      marginTop: -12,
      marginBottom: -20,
      marginHorizontal: -4,
      paddingTop: 12,
      paddingBottom: 20,
      paddingHorizontal: 4,
    },
    wrap: { flexWrap: 'wrap' },
  }),
  textStyle: StyleSheet.create(textStyle),
});
