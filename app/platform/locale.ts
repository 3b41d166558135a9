import { getLocales } from 'expo-localization';

/** The language that the person prefers on this device ("en"), if the device tells. */
export const deviceLanguage = (): string | undefined => getLocales()[0]?.languageCode ?? undefined;
