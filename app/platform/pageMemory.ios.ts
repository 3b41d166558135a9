import { NativeModules } from 'react-native';

/**
 * On an iPhone each page forgets everything when it closes. What services have set in answers to the app itself stays,
 * and would go out with the next person's calls.
 */
export const forgetPages = () => NativeModules.Networking.clearCookies(() => undefined);
