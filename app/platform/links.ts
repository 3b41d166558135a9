import { BackHandler, Linking } from 'react-native';

/** Hands an address to whatever the device has for it; fails when there is nothing. */
export const open = (address: string): Promise<void> => Linking.openURL(address);

/** The app's own page in the system settings. */
export const openAppSettings = (): Promise<void> => Linking.openSettings();

/** The address that started the app. */
export const getStartAddress = (): Promise<string | null> => Linking.getInitialURL();

/** Tells of addresses that come while the app runs. */
export function onAddress(listener: (address: string) => void) {
  const subscription = Linking.addEventListener('url', ({ url }) => listener(url));
  return () => subscription.remove();
}

/** Leaves the app. The system of an iPhone doesn't let an app close itself. */
export const closeApp = () => BackHandler.exitApp();
