import { useState } from 'react';
import { PanResponder } from 'react-native';

const DISTANCE = 20;

/** Touch handlers that tell of a movement that goes upwards more than aside. */
export function useSwipeUp(onSwipeUp: () => void) {
  const [{ panHandlers }] = useState(() =>
    PanResponder.create({
      onStartShouldSetPanResponder: () => true,
      onPanResponderRelease: (_, { dx, dy }) => {
        if (dy < -DISTANCE && -dy > Math.abs(dx)) onSwipeUp();
      },
    }),
  );
  return panHandlers;
}
