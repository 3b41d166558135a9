import Constants from 'expo-constants';

/** The settings that this build was made with. One that wasn't given is absent. */
export const settings: Readonly<Record<string, string | undefined>> =
  Constants.expoConfig?.extra?.settings ?? {};
