import { useSyncExternalStore } from 'react';
import { Keyboard } from 'react-native';

function subscribe(listener: () => void) {
  const subscriptions = [
    Keyboard.addListener('keyboardDidShow', listener),
    Keyboard.addListener('keyboardDidHide', listener),
  ];
  return () => {
    for (const subscription of subscriptions) subscription.remove();
  };
}

// An iPhone that shows less motion may report 0.
const keyboardTop = () => (Keyboard.isVisible() && Keyboard.metrics()?.screenY) || Number.POSITIVE_INFINITY;

/** The keyboard lies over the window from `top` on, which is far below while there is none. */
export function useKeyboard() {
  const top = useSyncExternalStore(subscribe, keyboardTop, keyboardTop);
  return { top, isShown: Number.isFinite(top) };
}
