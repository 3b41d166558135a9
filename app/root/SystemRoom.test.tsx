import { act, fireEvent, render } from '@testing-library/react-native';
import { DeviceEventEmitter, Keyboard, Text } from 'react-native';
import { SafeAreaInsetsContext, useSafeAreaInsets } from 'react-native-safe-area-context';
import { SystemRoom } from './SystemRoom.android';

const Screen = () => <Text>{useSafeAreaInsets().bottom}</Text>;

test('on Android the screens end above the system buttons, and above the keyboard while it is there', () => {
  const listeners: Record<string, (event: object) => void> = {};
  jest.spyOn(Keyboard, 'addListener').mockImplementation((name, listener) => {
    listeners[name] = listener as (event: object) => void;
    return DeviceEventEmitter.addListener(name, listener);
  });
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
  act(() => listeners.keyboardDidShow?.({ endCoordinates: { screenY: 580 } }));
  expect(room()).toBe(320);
  // A window that the system has made smaller itself.
  fireEvent(root, 'layout', { nativeEvent: { layout: { height: 580 } } });
  expect(room()).toBe(48);
  act(() => listeners.keyboardDidHide?.({}));
  expect(room()).toBe(48);
});
