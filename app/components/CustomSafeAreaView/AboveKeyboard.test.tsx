import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Keyboard, type KeyboardMetrics, Text } from 'react-native';
import { AboveKeyboard } from './AboveKeyboard.android';

test('on Android a form ends at the keyboard, and takes its whole room back', () => {
  const listeners: (() => void)[] = [];
  jest.spyOn(Keyboard, 'addListener').mockImplementation((_, listener) => {
    listeners.push(listener as () => void);
    return { remove: () => undefined } as ReturnType<typeof Keyboard.addListener>;
  });
  const keyboard = (isVisible: boolean) => {
    jest.spyOn(Keyboard, 'isVisible').mockReturnValue(isVisible);
    jest.spyOn(Keyboard, 'metrics').mockReturnValue({ screenY: 600 } as KeyboardMetrics);
    act(() => {
      for (const listener of listeners) listener();
    });
  };
  render(
    <AboveKeyboard>
      <Text>Form</Text>
    </AboveKeyboard>,
  );
  fireEvent(screen.root, 'layout', { nativeEvent: { layout: { y: 100, height: 800 } } });
  keyboard(true);
  expect(screen.root).toHaveStyle({ paddingBottom: 300 });
  keyboard(false);
  expect(screen.root).toHaveStyle({ paddingBottom: 0 });
});
