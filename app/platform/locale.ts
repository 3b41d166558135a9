import { getLocales } from 'expo-localization';

/** The language that the person prefers on this device ("en"), if the device tells. */
export const deviceLanguage = (): string | undefined => getLocales()[0]?.languageCode ?? undefined;

/** What stands before the cents on this device's keypad: a point, in much of Europe a comma. */
export const decimalSign = () => getLocales()[0]?.decimalSeparator ?? '.';
