import { act, renderHook } from '@testing-library/react-native';
import { onBackButton } from '#/platform/backButton';
import { useCustomHeader } from './useCustomHeader';

jest.mock('#/platform/backButton', () => ({ onBackButton: jest.fn(() => () => undefined) }));

test('once a form is edited, the hardware back button asks, and the screen changes after the popup has closed', () => {
  const onBackPress = jest.fn();
  const { result, rerender } = renderHook(
    (showBackWarning: boolean) => useCustomHeader({ onBackPress, showBackWarning }),
    { initialProps: false },
  );
  const press = () => act(() => void jest.mocked(onBackButton).mock.calls[0]?.[0]());
  const popupCloses = () => act(() => result.current.onPopupStateUpdate(false));

  press();
  expect(onBackPress).toHaveBeenCalledTimes(1);

  rerender(true);
  press();
  expect(result.current.showBackPopup).toBe(true);
  popupCloses();
  expect(onBackPress).toHaveBeenCalledTimes(1);

  press();
  act(() => void result.current.onBackPressHandler());
  act(() => void result.current.onBackPressHandler());
  expect(result.current.showBackPopup).toBe(false);
  expect(onBackPress).toHaveBeenCalledTimes(1);
  popupCloses();
  popupCloses();
  expect(onBackPress).toHaveBeenCalledTimes(2);
  expect(onBackButton).toHaveBeenCalledTimes(1);
});
