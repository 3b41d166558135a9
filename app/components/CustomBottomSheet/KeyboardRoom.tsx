import { useBottomSheetInternal } from '@gorhom/bottom-sheet';
import Animated, { useAnimatedStyle } from 'react-native-reanimated';

/** Keeps the end of a sheet's content above the keyboard, unless the system has already made the window smaller. */
export function KeyboardRoom({ keyboardTop }: { keyboardTop: number }) {
  const { animatedLayoutState } = useBottomSheetInternal();
  const room = useAnimatedStyle(() => {
    const { containerHeight, containerOffset } = animatedLayoutState.get();
    return { height: Math.max(0, containerOffset.top + containerHeight - keyboardTop) };
  });
  return <Animated.View style={room} />;
}
