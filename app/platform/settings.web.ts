import Constants from 'expo-constants';

/** The page that serves the browser build may lay settings of its own over those of the build. */
const served = (globalThis as { appSettings?: Record<string, string> }).appSettings;

export const settings: Readonly<Record<string, string | undefined>> = {
  ...Constants.expoConfig?.extra?.settings,
  ...served,
};
