import { act, fireEvent, render } from '@testing-library/react-native';
import { Keyboard, type KeyboardMetrics, Text } from 'react-native';
import { SafeAreaInsetsContext, useSafeAreaInsets } from 'react-native-safe-area-context';
import { SystemRoom } from './SystemRoom.android';

const Screen = () => <Text>{useSafeAreaInsets().bottom}</Text>;

test('on Android the screens end above the system buttons, and above the keyboard while it is there', () => {
  const listeners: (() => void)[] = [];
  jest.spyOn(Keyboard, 'addListener').mockImplementation((_, listener) => {
    listeners.push(listener as () => void);
    return { remove: () => undefined } as ReturnType<typeof Keyboard.addListener>;
  });
  const keyboard = (isVisible: boolean) => {
    jest.spyOn(Keyboard, 'isVisible').mockReturnValue(isVisible);
    jest.spyOn(Keyboard, 'metrics').mockReturnValue({ screenY: 580 } as KeyboardMetrics);
    act(() => {
      for (const listener of listeners) listener();
    });
  };
  const { root, getByText } = render(
    <SafeAreaInsetsContext value={{ top: 24, right: 0, bottom: 48, left: 0 }}>
      <SystemRoom>
        <Screen />
      </SystemRoom>
    </SafeAreaInsetsContext>,
  );
  const room = () => (root.children[0] as typeof root).props.style.marginBottom;
  getByText('0');
  expect(room()).toBe(48);
  fireEvent(root, 'layout', { nativeEvent: { layout: { height: 900 } } });
  keyboard(true);
  expect(room()).toBe(320);
  // A window that the system has made smaller itself.
  fireEvent(root, 'layout', { nativeEvent: { layout: { height: 580 } } });
  expect(room()).toBe(48);
  keyboard(false);
  expect(room()).toBe(48);
});
