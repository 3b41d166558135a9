import { type RefObject, useEffect, useState } from 'react';
import type { NativeScrollEvent, NativeSyntheticEvent, ScrollView } from 'react-native';
import { watchScreenReader } from '#/platform/screenReader';
import { width } from '#/shell/theme';

export const onboardingSlideWidth = width;
const ADVANCE_EVERY = 4000;

/**
 * Turns the pages of a horizontal list, each a full wait after the last change, unless someone holds them or has them
 * read out.
 */
export function useOnboarding(pageCount: number, list: RefObject<ScrollView | null>) {
  const [currentIndex, setCurrentIndex] = useState(0);
  const [running, setRunning] = useState(true);
  const [isReadOut, setReadOut] = useState(false);
  useEffect(() => watchScreenReader(setReadOut), []);

  useEffect(() => {
    if (!running || isReadOut || pageCount === 0) return;
    const next = (currentIndex + 1) % pageCount;
    const timer = setInterval(
      () => list.current?.scrollTo({ x: next * onboardingSlideWidth, animated: true }),
      ADVANCE_EVERY,
    );
    return () => clearInterval(timer);
  }, [currentIndex, running, isReadOut, pageCount, list]);

  return {
    currentIndex,
    createInterval: () => setRunning(true),
    clearAnimationInterval: () => setRunning(false),
    updatePageIndicatorIndex: ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) =>
      setCurrentIndex(Math.round(nativeEvent.contentOffset.x / onboardingSlideWidth)),
  };
}
