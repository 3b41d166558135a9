import { getStorageString, setStorageString, storage } from '#/shell/storage';

/**
 * The person was sent to the device's browser to share their documents, and nothing has come of it yet. The phone may
 * close the app meanwhile; the end of the session forgets it.
 */
const KEY = 'awaits-consent';

export const awaitConsent = () => setStorageString(KEY, true);
export const awaitsConsent = () => getStorageString(KEY, false);
export const endConsent = () => storage.remove(KEY);
