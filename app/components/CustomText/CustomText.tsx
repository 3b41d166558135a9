import type { Ref } from 'react';
import { StyleSheet, Text, type TextProps, type TextStyle } from 'react-native';
import { ApplicationStyles, Colors, type TextVariant, type ThemeMode, useTheme } from '#/shell/theme';

/** Styles that may be given as properties of their own. */
const styleKeys = [
  'color',
  'fontSize',
  'fontFamily',
  'lineHeight',
  'textAlign',
  'width',
  'alignSelf',
  'margin',
  'marginTop',
  'marginBottom',
  'marginLeft',
  'marginRight',
  'marginVertical',
] as const;

export interface CustomTextProps extends TextProps, Pick<TextStyle, (typeof styleKeys)[number]> {
  variant?: TextVariant;
  ref?: Ref<Text>;
}

/** Draws every text of the app. */
export function CustomText({ variant = 'regularM', style, ...props }: CustomTextProps) {
  const { styles } = useTheme(customTextStyles);
  const [own, rest] = partStyle(props);
  return <Text {...rest} style={[styles.text, ApplicationStyles.textStyle[variant], style, own]} />;
}

function partStyle(props: Omit<CustomTextProps, 'variant' | 'style'>): [TextStyle | undefined, TextProps] {
  let own: Record<string, unknown> | undefined;
  const rest: Record<string, unknown> = { ...props };
  for (const key of styleKeys) {
    if (rest[key] !== undefined) own = { ...own, [key]: rest[key] };
    delete rest[key];
  }
  return [own, rest];
}

const customTextStyles = (theme: ThemeMode) =>
  StyleSheet.create({ text: { color: Colors[theme].text.textPrimary } });
