import { act, renderHook } from '@testing-library/react-native';
import type { GestureResponderEvent } from 'react-native';
import { usePress } from './usePress';

const at = (pageX: number, pageY: number) => ({ nativeEvent: { pageX, pageY } }) as GestureResponderEvent;

test('a press waits for the effect of the one before', async () => {
  let settle = () => {};
  const effect = jest.fn(
    () =>
      new Promise<void>((resolve) => {
        settle = resolve;
      }),
  );
  const { result } = renderHook(() => usePress(effect));
  act(() => result.current.press?.(at(1, 1)));
  act(() => result.current.press?.(at(1, 1)));
  expect([effect.mock.calls.length, result.current.isBusy]).toEqual([1, true]);
  await act(async () => settle());
  act(() => result.current.press?.(at(1, 1)));
  expect([effect.mock.calls.length, result.current.isBusy]).toEqual([2, true]);
});

test('what moves up under a finger that has just removed a row is left alone', async () => {
  jest.useFakeTimers();
  const remove = jest.fn(async () => undefined);
  const bin = () => renderHook(() => usePress(remove, { removes: true }));
  const first = bin();
  await act(async () => first.result.current.press?.(at(300, 200)));
  first.unmount();
  const next = bin();
  act(() => next.result.current.press?.(at(305, 210)));
  expect(remove).toHaveBeenCalledTimes(1);
  await act(async () => next.result.current.press?.(at(305, 290)));
  expect(remove).toHaveBeenCalledTimes(2);
  jest.setSystemTime(Date.now() + 600);
  await act(async () => next.result.current.press?.(at(305, 210)));
  expect(remove).toHaveBeenCalledTimes(3);
  // What was pressed long before it went has left nothing to rest.
  jest.setSystemTime(Date.now() + 600);
  next.unmount();
  const last = bin();
  await act(async () => last.result.current.press?.(at(305, 210)));
  expect(remove).toHaveBeenCalledTimes(4);
  jest.useRealTimers();
});
