import type { KeyValueStore } from './keyValueStore';

/** The browser has no encrypted store: every value lies readable in the page's own storage. */
export function openKeyValueStore(id = 'default'): KeyValueStore {
  const prefix = `${id}\\`;
  const listeners = new Set<(key: string) => void>();
  const tell = (key: string) => {
    for (const listener of listeners) listener(key);
  };
  return {
    getString: (key) => localStorage.getItem(prefix + key) ?? undefined,
    set: (key, value) => {
      localStorage.setItem(prefix + key, String(value));
      tell(key);
    },
    remove: (key) => {
      localStorage.removeItem(prefix + key);
      tell(key);
    },
    clearAll: () => {
      for (const key of Object.keys(localStorage)) {
        if (!key.startsWith(prefix)) continue;
        localStorage.removeItem(key);
        tell(key.slice(prefix.length));
      }
    },
    subscribe: (listener) => {
      listeners.add(listener);
      return () => listeners.delete(listener);
    },
  };
}
