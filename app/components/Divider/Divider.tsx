import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Colors, scale, type ThemeMode, useTheme } from '#/shell/theme';

/** A thin line across its parent, between the rows of a list too. */
export function Divider({ style }: { style?: StyleProp<ViewStyle> }) {
  const { styles } = useTheme(dividerStyles);
  return <View style={[styles.line, style]} />;
}

const dividerStyles = (theme: ThemeMode) =>
  StyleSheet.create({
    line: {
      width: '100%',
      height: 1,
      marginVertical: scale(15),
      backgroundColor: Colors[theme].button.borderOutline,
    },
  });
