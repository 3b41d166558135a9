import type { Reachability } from './reachability';

/** A browser knows only whether it has a network. */
const report = (): Reachability => ({
  isConnected: navigator.onLine,
  isInternetReachable: navigator.onLine,
});

export function onReachability(listener: (report: Reachability) => void) {
  const tell = () => listener(report());
  window.addEventListener('online', tell);
  window.addEventListener('offline', tell);
  tell();
  return () => {
    window.removeEventListener('online', tell);
    window.removeEventListener('offline', tell);
  };
}

export const fetchReachability = async () => report();
