import { act, renderHook } from '@testing-library/react-native';
import { scaleFactor } from './metrics';
import { styleVariant } from './styleVariant';
import { useTheme } from './useTheme';

test.each([
  [430, 932, false, 1],
  [360, 800, false, 0.847789],
  [820, 1180, true, 1.269228],
  [800, 1280, false, 1.293542],
  [600, 1024, false, 0.997625],
])('a window of %d × %d scales by %d', (width, height, pad, factor) => {
  expect(scaleFactor(width, height, pad)).toBeCloseTo(factor, 5);
});

test('variants: defaults fill gaps, combinations follow, the caller has the last word', () => {
  const style = styleVariant({
    base: { color: 'black', fontSize: 1 },
    defaultVariants: { size: 'small', strong: false },
    variants: {
      size: { small: { fontSize: 10 }, big: { fontSize: 20 } },
      strong: { true: { size: 'big', fontWeight: 'bold' } },
    },
    compoundVariants: [{ size: 'small', strong: true, style: { color: 'red' } }],
  });
  expect(style()).toEqual({ color: 'black', fontSize: 10 });
  expect(style({ size: 'unknown' })).toEqual({ color: 'black', fontSize: 1 });
  expect(style({ size: undefined, strong: true })).toEqual({
    color: 'red',
    fontSize: 20,
    fontWeight: 'bold',
  });
  expect(style({ size: 'big', style: { fontSize: 7 } })).toEqual({ color: 'black', fontSize: 7 });
});

test('a stored mode restyles whoever uses the theme; anything unknown is light', () => {
  const factory = jest.fn((theme: string) => ({ theme }));
  const { result } = renderHook(() => useTheme(factory));
  expect(result.current).toMatchObject({ theme: 'light', isDark: false, styles: { theme: 'light' } });
  act(() => result.current.changeTheme('dark'));
  expect(result.current).toMatchObject({ theme: 'dark', isDark: true, styles: { theme: 'dark' } });
  act(() => result.current.changeTheme('system'));
  expect(result.current.theme).toBe('light');
  expect(factory).toHaveBeenCalledTimes(2);
});
