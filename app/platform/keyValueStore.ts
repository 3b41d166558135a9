import { sha256 } from '@noble/hashes/sha2.js';
import { bytesToHex, utf8ToBytes } from '@noble/hashes/utils.js';
import { Platform } from 'react-native';
import BlobUtil from 'react-native-blob-util';
import { createMMKV } from 'react-native-mmkv';

export type StoredValue = string | number | boolean;

export interface KeyValueStore {
  getString(key: string): string | undefined;
  set(key: string, value: StoredValue): void;
  remove(key: string): void;
  clearAll(): void;
  /** Tells of every key that is written or removed; returns the way to stop. */
  subscribe(listener: (key: string) => void): () => void;
}

// The usual place on an iPhone is the folder that the Files app shows, where a session could be copied and put back.
const hidden = Platform.OS === 'ios' ? { path: `${BlobUtil.fs.dirs.LibraryDir}/mmkv` } : undefined;

/**
 * Opens a named store, or the device's plain default one. The store takes keys of 32 bytes at most,
 * so a longer secret enters as its digest: cut off, it would be the same on every device.
 */
export function openKeyValueStore(id?: string, secret?: string): KeyValueStore {
  const key = secret && bytesToHex(sha256(utf8ToBytes(secret))).slice(0, 32);
  const store = createMMKV({
    id: id ?? 'mmkv.default',
    ...(key && { ...hidden, encryptionKey: key, encryptionType: 'AES-256' }),
  });
  // Nor does it go into a computer's backup. The folder is there only now.
  if (key && hidden) BlobUtil.ios.excludeFromBackupKey(hidden.path).catch(() => undefined);
  return {
    getString: (name) => store.getString(name),
    set: (name, value) => store.set(name, value),
    remove: (name) => {
      store.remove(name);
    },
    clearAll: () => store.clearAll(),
    subscribe: (listener) => {
      const subscription = store.addOnValueChangedListener(listener);
      return () => subscription.remove();
    },
  };
}
