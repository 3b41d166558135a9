import type { Ref } from 'react';
import { type ColorValue, ScrollView, type ScrollViewProps, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { scale } from '#/shell/theme';

interface CustomSafeAreaViewProps extends ScrollViewProps {
  ref?: Ref<ScrollView>;
  /** Fills the room under the content that the device keeps for itself. */
  bottomAreaColor?: ColorValue;
}

/** The body of a form-like screen. A style of the caller takes the place of its inset. */
export function CustomSafeAreaView({
  children,
  scrollEnabled = false,
  bottomAreaColor,
  ...props
}: CustomSafeAreaViewProps) {
  const { bottom } = useSafeAreaInsets();
  return (
    <ScrollView
      bounces={false}
      scrollEnabled={scrollEnabled}
      showsHorizontalScrollIndicator={false}
      showsVerticalScrollIndicator={false}
      keyboardShouldPersistTaps="handled"
      // An iPhone's keyboard lies over the form.
      automaticallyAdjustKeyboardInsets
      // Around the content, not the view: a phone would not scroll to the end of what lies in a view's own padding.
      contentContainerStyle={[styles.grow, !props.style && styles.inset]}
      {...props}
    >
      <View style={styles.grow}>{children}</View>
      <View style={{ paddingBottom: bottom > 0 ? bottom : scale(16), backgroundColor: bottomAreaColor }} />
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  grow: { flexGrow: 1 },
  inset: { padding: scale(25) },
});
