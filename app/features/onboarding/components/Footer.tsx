/*
 * Draws a bar in the theme's colours around the buttons it is given, and keeps them clear of the
 * system's area at the bottom edge.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { ApplicationStyles, Colors, scale, useTheme } from '#/shell/theme';

/** Holds the ways on, side by side at the foot of the screen. */
export function Footer({ children }: { children: ReactNode }) {
  const { theme } = useTheme();
  // Added to the bar's own padding unscaled, as it is in screen units already: an inset of 34
  // gives scale(16) + 34.
  const { bottom } = useSafeAreaInsets();
  const { background, button } = Colors[theme];
  return (
    <View
      style={[
        styles.bar,
        {
          paddingBottom: scale(16) + bottom,
          borderTopColor: button.borderOutline,
          backgroundColor: background.bgPrimary,
        },
      ]}
    >
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  bar: {
    ...ApplicationStyles.viewStyle.buttonRow,
    padding: scale(16),
    paddingHorizontal: scale(20),
    borderTopWidth: 1,
  },
});
