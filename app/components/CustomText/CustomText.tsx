import type { Ref } from 'react';
import { StyleSheet, Text, type TextProps, type TextStyle } from 'react-native';
import { ApplicationStyles, Colors, type TextVariant, type ThemeMode, useTheme } from '#/shell/theme';

/** Styles that may be given as properties of their own. */
const ownStyles = [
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
const styleKeys: ReadonlySet<string> = new Set(ownStyles);

export interface CustomTextProps extends TextProps, Pick<TextStyle, (typeof ownStyles)[number]> {
  variant?: TextVariant;
  ref?: Ref<Text>;
}

/** Draws every text of the app. */
export function CustomText({ variant = 'regularM', style, ...props }: CustomTextProps) {
  const { styles } = useTheme(customTextStyles);
  const [own, rest] = partStyle(props);
  return <Text {...rest} style={[styles.text, ApplicationStyles.textStyle[variant], style, own]} />;
}

function partStyle(props: Omit<CustomTextProps, 'variant' | 'style'>): [TextStyle, TextProps] {
  const own: Record<string, unknown> = {};
  const rest: Record<string, unknown> = {};
  for (const [key, value] of Object.entries(props)) {
    if (!styleKeys.has(key)) rest[key] = value;
    else if (value !== undefined) own[key] = value;
  }
  return [own, rest];
}

const customTextStyles = (theme: ThemeMode) =>
  StyleSheet.create({ text: { color: Colors[theme].text.textPrimary } });
