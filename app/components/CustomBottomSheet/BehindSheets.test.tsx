import { renderHook } from '@testing-library/react-native';
import { useOpenSheet } from './BehindSheets';

test('of several sheets, a screen reader finds the uppermost', () => {
  const sheet = (isOpen: boolean) => {
    const own = {};
    return renderHook((isNowOpen: boolean) => useOpenSheet(own, isNowOpen), { initialProps: isOpen });
  };
  const [lower, upper] = [sheet(true), sheet(false)];
  const hidden = () => [lower, upper].map(({ result }) => result.current.accessibilityElementsHidden);
  expect(hidden()).toEqual([false, false]);
  upper.rerender(true);
  expect(hidden()).toEqual([true, false]);
  upper.unmount();
  expect(hidden()[0]).toBe(false);
});
