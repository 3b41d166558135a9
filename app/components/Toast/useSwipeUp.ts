import { useState } from 'react';
import { PanResponder, type PanResponderGestureState } from 'react-native';

const DISTANCE = 20;

/** Touch handlers that tell of a movement that goes upwards more than aside. */
export function useSwipeUp(onSwipeUp: () => void) {
  const [{ panHandlers }] = useState(() => {
    const judge = (_: unknown, { dx, dy }: PanResponderGestureState) => {
      if (dy < -DISTANCE && -dy > Math.abs(dx)) onSwipeUp();
    };
    return PanResponder.create({
      onStartShouldSetPanResponder: () => true,
      onPanResponderRelease: judge,
      onPanResponderTerminate: judge,
    });
  });
  return panHandlers;
}
