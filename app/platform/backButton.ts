import { BackHandler } from 'react-native';

/**
 * Listens for the hardware back button until the returned function is called. The latest listener is asked first; one
 * that answers true has dealt with the press.
 */
export function onBackButton(listener: () => boolean) {
  // Not at once: the navigators listen right after the first screen that they show, and would be asked before it.
  const subscription = Promise.resolve().then(() =>
    BackHandler.addEventListener('hardwareBackPress', () => listener()),
  );
  return () => void subscription.then(({ remove }) => remove());
}
