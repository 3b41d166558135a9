import * as SplashScreen from 'expo-splash-screen';

/** Keeps the app covered until it has something to show. Has to come before the first view. */
export function holdSplash() {
  SplashScreen.setOptions({ fade: true });
  SplashScreen.preventAutoHideAsync().catch(() => undefined);
}

/** Uncovers the app. Doing it twice is harmless, and so is a failure. */
export const hideSplash = () => void SplashScreen.hideAsync().catch(() => undefined);
