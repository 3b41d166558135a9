import type { KeychainEntry } from './keychain';
import { device } from './standIns.web';

/** The browser has no keychain: entries lie readable beside the app's storage, which a sign-out empties. */
const nameOf = (service: string) => `keychain-${service}`;

function check() {
  if (device.keychain.next === 'failure') throw new Error('The keychain is locked');
}

export async function writeEntry(service: string, entry: KeychainEntry): Promise<boolean> {
  check();
  localStorage.setItem(nameOf(service), JSON.stringify(entry));
  return true;
}

export async function readEntry(service: string): Promise<KeychainEntry | undefined> {
  check();
  const text = localStorage.getItem(nameOf(service));
  return text ? JSON.parse(text) : undefined;
}

export const removeEntry = async (service: string) => localStorage.removeItem(nameOf(service));
