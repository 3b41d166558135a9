import * as Keychain from 'react-native-keychain';
import { untilAppInFront } from './appInFront';

export interface KeychainEntry {
  username: string;
  secret: string;
}

// Readable only while the device is unlocked, and never moved to another one.
const accessible = Keychain.ACCESSIBLE.WHEN_UNLOCKED_THIS_DEVICE_ONLY;

/** Replaces the entry of a service; gives whether it was written. */
export const writeEntry = async (service: string, { username, secret }: KeychainEntry): Promise<boolean> =>
  Boolean(await Keychain.setGenericPassword(username, secret, { service, accessible }));

/** Waits for the person: a locked phone would say that there is nothing. */
export async function readEntry(service: string): Promise<KeychainEntry | undefined> {
  await untilAppInFront();
  const entry = await Keychain.getGenericPassword({ service });
  return entry ? { username: entry.username, secret: entry.password } : undefined;
}

export const removeEntry = async (service: string): Promise<void> => {
  await Keychain.resetGenericPassword({ service });
};
