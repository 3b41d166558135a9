import { Appearance } from 'react-native';

/** The look of what the system draws for the running app: keyboards, pickers, alerts. */
export const setColorScheme = (scheme: 'light' | 'dark') => Appearance.setColorScheme(scheme);
