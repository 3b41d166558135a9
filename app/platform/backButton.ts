import { BackHandler } from 'react-native';

/**
 * Listens for the hardware back button until the returned function is called. The latest listener is asked first; one
 * that answers true has dealt with the press.
 */
export function onBackButton(listener: () => boolean) {
  const subscription = BackHandler.addEventListener('hardwareBackPress', listener);
  return () => subscription.remove();
}
