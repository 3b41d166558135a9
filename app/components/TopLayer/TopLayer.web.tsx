import type { PropsWithChildren } from 'react';
import { StyleSheet, View } from 'react-native';

/** The browser's own top layer: a dialog stands outside of the app's elements, and no `zIndex` in here would reach above it. */
function raise(view: View | null) {
  const element = view as unknown as HTMLElement | null;
  element?.setAttribute('popover', 'manual');
  element?.showPopover();
}

export const TopLayer = ({ children }: PropsWithChildren) => (
  <View ref={raise} pointerEvents="box-none" style={styles.layer}>
    {children}
  </View>
);

const styles = StyleSheet.create({
  layer: { width: '100%', height: '100%', overflow: 'hidden', backgroundColor: 'transparent' },
});
