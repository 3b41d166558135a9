import { type PropsWithChildren, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useKeyboardTop } from '#/shell/hooks/useKeyboardTop';

/** Ends where the keyboard begins. A scrolling view in it that becomes smaller moves to the field in use. */
export function AboveKeyboard({ children }: PropsWithChildren) {
  const [end, setEnd] = useState(0);
  const keyboardTop = useKeyboardTop();
  return (
    <View
      onLayout={({ nativeEvent: { layout } }) => setEnd(layout.y + layout.height)}
      style={[styles.frame, { paddingBottom: Math.max(0, end - keyboardTop) }]}
    >
      {children}
    </View>
  );
}

const styles = StyleSheet.create({ frame: { flexGrow: 1, flexShrink: 1 } });
