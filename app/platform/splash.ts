import * as SplashScreen from 'expo-splash-screen';

SplashScreen.setOptions({ fade: true });
SplashScreen.preventAutoHideAsync().catch(() => undefined);

/** Uncovers the app. Doing it twice is harmless, and so is a failure. */
export const hideSplash = () => void SplashScreen.hideAsync().catch(() => undefined);
