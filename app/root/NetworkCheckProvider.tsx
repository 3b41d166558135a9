import { type PropsWithChildren, useEffect, useState } from 'react';
import { checkConnection, followConnection, useIsConnected } from '#/shell/connection';
import { useInside } from './loadInside';

/** A phone loses its network for moments, in a lift or between two masts. Nobody has to lose a form for that. */
const GAP = 3000;

/** Shows the offline view in place of the whole app while there is no connection. */
export function NetworkCheckProvider({ children }: PropsWithChildren) {
  const isConnected = useIsConnected();
  const [isOffline, setOffline] = useState(false);
  const inside = useInside();
  useEffect(followConnection, []);
  useEffect(() => {
    if (isConnected) return;
    const timer = setTimeout(() => setOffline(true), GAP);
    return () => {
      clearTimeout(timer);
      setOffline(false);
    };
  }, [isConnected]);

  if (isConnected || !isOffline || !inside) return children;
  return <inside.OfflineView onRetry={checkConnection} />;
}
