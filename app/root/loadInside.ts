import { useSyncExternalStore } from 'react';

type Inside = typeof import('./Inside');

let inside: Inside | undefined;
let loading: Promise<Inside> | undefined;
const listeners = new Set<() => void>();

/**
 * Everything that the first screen doesn't need comes with this one import, after it: the store, the server calls,
 * the sheets and every other screen. A second import() that shares a library with it would pull that into the start.
 */
export function loadInside(): Promise<Inside> {
  loading ??= import('./Inside').then(async (loaded) => {
    await loaded.ready;
    inside = loaded;
    for (const listener of listeners) listener();
    return loaded;
  });
  return loading;
}

const subscribe = (listener: () => void) => {
  listeners.add(listener);
  return () => listeners.delete(listener);
};

/** The rest of the app, as soon as it is there. */
export const useInside = () => useSyncExternalStore(subscribe, () => inside);
