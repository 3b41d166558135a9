import { useSyncExternalStore } from 'react';

const onClock = (listener: () => void) => {
  const timer = setInterval(listener, 5000);
  return () => clearInterval(timer);
};

/** What `read` makes of the time, looked at every five seconds. */
export const useMarketClock = <Value extends string | boolean>(read: () => Value) =>
  useSyncExternalStore(onClock, read);
