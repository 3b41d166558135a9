import { ActivityIndicator, type ActivityIndicatorProps } from 'react-native';
import { StringConst } from '#/localization/texts';
import { Colors, type ThemeMode, useTheme } from '#/shell/theme';

export interface CustomIndicatorProps extends ActivityIndicatorProps {
  variant?: 'primary' | 'secondary';
}

/** Turns where something is loading; small unless told otherwise. */
export function CustomIndicator({ variant = 'secondary', color, ...props }: CustomIndicatorProps) {
  const { styles } = useTheme(indicatorColors);
  return (
    <ActivityIndicator aria-label={StringConst.Label.loading} {...props} color={color ?? styles[variant]} />
  );
}

const indicatorColors = (theme: ThemeMode) => {
  const { textBrand } = Colors[theme].text;
  return { primary: textBrand, secondary: textBrand };
};
