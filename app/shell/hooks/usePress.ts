import { useEffect, useRef, useState } from 'react';
import type { GestureResponderEvent } from 'react-native';

/** What a press does; while its promise runs, no further press counts. */
export type PressHandler = (event: GestureResponderEvent) => unknown;

interface Place {
  x: number;
  y: number;
}

/** How long the place rests from which a press has removed something, and how near a tap is still at that place. */
const REST = 500;
const NEAR = 30;

interface PlaceInTime extends Place {
  until: number;
}

let emptied: PlaceInTime | undefined;

const isResting = (place: Place) =>
  emptied !== undefined &&
  Date.now() < emptied.until &&
  Math.abs(place.x - emptied.x) < NEAR &&
  Math.abs(place.y - emptied.y) < NEAR;

/**
 * One press, one effect: lets `onPress` run once until the promise that it returns is settled, and tells whether it
 * does. Everything in the kit that takes presses goes through it.
 *
 * With `removes`, what is pressed may go away with its row. The next row moves up under the finger then, and the second
 * tap of a double tap must not remove that one too.
 */
export function usePress(onPress?: PressHandler | null, { removes = false } = {}) {
  const [runs, setRuns] = useState({ begun: 0, ended: 0 });
  const isRunning = useRef(false);
  const pressed = useRef<PlaceInTime>(undefined);

  // Only what the last press did has been drawn by now, such as the end of the popup in which this lies.
  useEffect(() => {
    if (runs.begun === runs.ended) isRunning.current = false;
  }, [runs]);

  useEffect(
    () => () => {
      const now = Date.now();
      if (pressed.current && now < pressed.current.until) emptied = { ...pressed.current, until: now + REST };
    },
    [],
  );

  const press = (event: GestureResponderEvent) => {
    const { pageX: x = 0, pageY: y = 0 } = event?.nativeEvent ?? {};
    if (isRunning.current || (removes && isResting({ x, y }))) return;
    const work = onPress?.(event) as Promise<unknown> | undefined;
    if (typeof work?.then !== 'function') return;
    isRunning.current = true;
    if (removes) pressed.current = { x, y, until: Number.POSITIVE_INFINITY };
    setRuns(({ begun, ended }) => ({ begun: begun + 1, ended }));
    work.finally(() => {
      if (pressed.current) pressed.current.until = Date.now() + REST;
      setRuns(({ begun, ended }) => ({ begun, ended: ended + 1 }));
    });
  };
  return { isBusy: runs.begun > runs.ended, press: onPress ? press : undefined };
}
