import { useSyncExternalStore } from 'react';
import { retry } from '#/services/retry';

type Inside = typeof import('./Inside');

let inside: Inside | undefined;
let loading: Promise<Inside> | undefined;
const listeners = new Set<() => void>();

async function load() {
  const loaded = await import('./Inside');
  await loaded.ready;
  inside = loaded;
  for (const listener of listeners) listener();
  return loaded;
}

/**
 * Everything that the first screen doesn't need comes with this one import, after it: the store, the server calls,
 * the sheets and every other screen. A second import() that shares a library with it would pull that into the start.
 * In a browser it may fail to arrive, so it is asked for until it does.
 */
export function loadInside(): Promise<Inside> {
  loading ??= retry(load, { delay: 1000, retries: 'INFINITELY', timeout: 'INFINITELY' });
  return loading;
}

const subscribe = (listener: () => void) => {
  listeners.add(listener);
  return () => listeners.delete(listener);
};

/** The rest of the app, as soon as it is there. */
export const useInside = () => useSyncExternalStore(subscribe, () => inside);
