import { act, renderHook } from '@testing-library/react-native';
import { ToastHolder } from '#/shell/toast';
import { useToast } from './useToast';

test('a message that comes while the last one goes is drawn anew', () => {
  const { result } = renderHook(useToast);
  const show = (message: string) => ToastHolder.toastMessage({ message });
  act(() => show('First'));
  const first = result.current.shown;
  act(() => {
    result.current.clear();
    show('Second');
  });
  expect(result.current.shown?.request.message).toBe('Second');
  expect(result.current.shown?.id).not.toBe(first?.id);
  act(() => {
    const { shown, end } = result.current;
    show('Third');
    if (shown) end(shown);
  });
  expect(result.current.shown?.request.message).toBe('Third');
});
