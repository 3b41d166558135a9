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

/** Where in the window the keyboard begins, which lies over it; far below while there is none. */
export const useKeyboardTop = () => useSyncExternalStore(subscribe, keyboardTop, keyboardTop);
