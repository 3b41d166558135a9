import { act, renderHook } from '@testing-library/react-native';
import type { NativeScrollEvent, NativeSyntheticEvent, ScrollView } from 'react-native';
import { onboardingSlideWidth, useOnboarding } from './useOnboarding';

let setScreenReader: (isOn: boolean) => void;
jest.mock('#/platform/screenReader', () => ({
  watchScreenReader: (tell: typeof setScreenReader) => {
    setScreenReader = tell;
  },
}));

test('the pages turn 4 s after the last change, wrap, and wait while they are held or read out', () => {
  jest.useFakeTimers();
  const scrollTo = jest.fn();
  const list = { current: { scrollTo } as unknown as ScrollView };
  const { result, unmount } = renderHook(() => useOnboarding(2, list));
  const wait = (time: number) => act(() => jest.advanceTimersByTime(time));
  const scrolled = (x: number) =>
    act(() =>
      result.current.updatePageIndicatorIndex({
        nativeEvent: { contentOffset: { x } },
      } as NativeSyntheticEvent<NativeScrollEvent>),
    );
  const turns = () => scrollTo.mock.calls.map(([{ x }]) => x / onboardingSlideWidth);

  wait(3999);
  expect(turns()).toEqual([]);
  wait(1);
  expect(turns()).toEqual([1]);

  scrolled(onboardingSlideWidth * 0.4);
  expect(result.current.currentIndex).toBe(0);
  scrolled(onboardingSlideWidth * 0.6);
  expect(result.current.currentIndex).toBe(1);
  wait(4000);
  expect(turns()).toEqual([1, 0]);

  act(() => result.current.clearAnimationInterval());
  wait(20_000);
  act(() => result.current.createInterval());
  wait(3999);
  expect(turns()).toHaveLength(2);
  wait(1);
  expect(turns()).toHaveLength(3);

  act(() => setScreenReader(true));
  wait(20_000);
  expect(turns()).toHaveLength(3);
  act(() => setScreenReader(false));
  wait(4000);
  expect(turns()).toHaveLength(4);

  unmount();
  wait(20_000);
  expect(turns()).toHaveLength(4);
});
