export { ApplicationStyles, Fonts, type TextVariant } from './applicationStyles';
export { Colors } from './colors';
export { globalMetrics, height, scale, width } from './metrics';
export { styleVariant } from './styleVariant';
export { type ThemeMode, ThemeModeEnum, useTheme } from './useTheme';
