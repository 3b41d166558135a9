import { bundleId, platform, uniqueDeviceId } from '#/platform/device';
import { type KeyValueStore, openKeyValueStore } from '#/platform/keyValueStore';
import { StorageKeyConst } from '#/shell/constants';

/** What earlier versions kept readable, and where. */
const legacyStores = [undefined, StorageKeyConst.storage, 'KSOMobile'];
const sensitiveKeys = [
  StorageKeyConst.persistKey,
  'tokenExpiry',
  ...['dev', 'development', 'stage', 'staging', 'prod', 'production'].map((name) => `auth-tokens-${name}`),
];

/** Removes sensitive values that earlier versions left in unencrypted stores. One store's failure doesn't keep the next from being cleaned. */
export function clearLegacySensitiveStorage() {
  for (const id of legacyStores) {
    try {
      const store = openKeyValueStore(id);
      for (const key of sensitiveKeys) store.remove(key);
    } catch {}
  }
}

/** An encrypted store; a browser has none, and keeps it readable. */
export function openSecretStore(name: string): KeyValueStore {
  if (platform === 'web') return openKeyValueStore(name);
  const secret = [bundleId(), uniqueDeviceId(), StorageKeyConst.storage].join(':');
  return openKeyValueStore(`${StorageKeyConst.storage}-${name}`, secret);
}

if (platform !== 'web') clearLegacySensitiveStorage();

/** The one store for everything that belongs to the session; sign-out empties it. */
export const storage = openSecretStore('secure-v2');

/** The stored value in the type of `fallback`; any other type of fallback reads JSON. Nothing stored, or an empty text, gives `fallback`. */
export function getStorageString<T>(key: string, fallback: T): T {
  const text = storage.getString(key) ?? '';
  if (text === '') return fallback;
  const value = { boolean: () => true, string: () => text, number: () => Number(text) }[
    typeof fallback as 'boolean' | 'string' | 'number'
  ];
  return (value ? value() : JSON.parse(text)) as T;
}

export function setStorageString(key: string, value: unknown) {
  const plain = typeof value === 'string' || typeof value === 'number' || typeof value === 'boolean';
  storage.set(key, plain ? value : JSON.stringify(value));
}

/** The store of the persisted slices. */
export const persistStorage = {
  setItem: (key: string, value: string) => {
    storage.set(key, value);
    return Promise.resolve(true);
  },
  getItem: (key: string) => Promise.resolve(storage.getString(key)),
  removeItem: (key: string) => {
    storage.remove(key);
    return Promise.resolve();
  },
};
