import { type PropsWithChildren, useState } from 'react';
import { Animated, type ScrollViewProps, StyleSheet, View } from 'react-native';
import { Colors, scale, useTheme } from '#/shell/theme';

const SHORTEST_THUMB = 20;

/** The length of the thumb and how far it travels, for content of this height behind a window of that one. */
export function thumbOf(visible: number, content: number) {
  const length = visible ? visible ** 2 / Math.max(content, visible) : 0;
  return {
    isShown: visible > 0 && content > visible,
    length: Math.max(SHORTEST_THUMB, length),
    way: Math.max(0, visible - length),
    distance: Math.max(1, content - visible),
  };
}

/** A form that scrolls, with a mark of its own for how far. */
export function CustomScrollWithIndicator({ children, ...props }: PropsWithChildren<ScrollViewProps>) {
  const { theme } = useTheme();
  const [visible, setVisible] = useState(0);
  const [content, setContent] = useState(1);
  const [offset] = useState(() => new Animated.Value(0));
  const thumb = thumbOf(visible, content);
  const translateY = offset.interpolate({
    inputRange: [0, thumb.distance],
    outputRange: [0, thumb.way],
    extrapolate: 'clamp',
  });
  return (
    <View style={styles.box} onLayout={({ nativeEvent }) => setVisible(nativeEvent.layout.height)}>
      <Animated.ScrollView
        keyboardShouldPersistTaps="handled"
        automaticallyAdjustKeyboardInsets
        showsVerticalScrollIndicator={false}
        scrollEventThrottle={16}
        onScroll={Animated.event([{ nativeEvent: { contentOffset: { y: offset } } }], {
          useNativeDriver: false,
        })}
        onContentSizeChange={(_, height) => setContent(height)}
        {...props}
      >
        {children}
      </Animated.ScrollView>
      {thumb.isShown && (
        <Animated.View
          style={[
            styles.thumb,
            {
              height: thumb.length,
              transform: [{ translateY }],
              backgroundColor: Colors[theme].common.gray500,
            },
          ]}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  box: { flex: 1 },
  thumb: {
    position: 'absolute',
    top: 0,
    right: 4,
    width: scale(3),
    borderRadius: 2,
    pointerEvents: 'none',
  },
});
