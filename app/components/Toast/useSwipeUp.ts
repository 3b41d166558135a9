import { useRef, useState } from 'react';
import { type GestureResponderEvent, PanResponder } from 'react-native';

/** From here on a finger means to swipe and not to press. */
const DISTANCE = 10;

/** A part of the window. */
export interface Area {
  x: number;
  y: number;
  width: number;
  height: number;
}

/**
 * Tells of a movement upwards that begins in an area, while every press there goes to what lies under it. The handlers
 * belong to the view that holds all of that; they take a touch only when it turns out to be such a movement.
 */
export function useSwipeUp(onSwipeUp: () => void) {
  const area = useRef<Area>(undefined);
  const [handlers] = useState(() => {
    const isWithin = (x: number, y: number) => {
      const { current } = area;
      if (!current) return false;
      const [right, down] = [x - current.x, y - current.y];
      return right >= 0 && right <= current.width && down >= 0 && down <= current.height;
    };
    return {
      ...PanResponder.create({
        onMoveShouldSetPanResponderCapture: (_, { dx, dy, moveX, moveY }) =>
          dy < -DISTANCE && -dy > Math.abs(dx) && isWithin(moveX - dx, moveY - dy),
        onPanResponderGrant: onSwipeUp,
      }).panHandlers,
      // On Android a list takes the movement over before it can be told from a press.
      onTouchCancel: ({ nativeEvent: { pageX, pageY } }: GestureResponderEvent) => {
        if (isWithin(pageX, pageY)) onSwipeUp();
      },
    };
  });
  return {
    handlers,
    setArea: (next?: Area) => {
      area.current = next;
    },
  };
}
