import { getStorageString, setStorageString, storage } from '#/shell/storage';

/**
 * The application for which the person was sent to the device's browser to share their documents, while nothing has come
 * of it yet. The phone may close the app meanwhile.
 */
const KEY = 'awaits-consent';

export const awaitConsent = (appId: string) => setStorageString(KEY, appId);
export const awaitsConsent = (appId?: string) => getStorageString(KEY, '') === appId;
export const endConsent = () => storage.remove(KEY);
