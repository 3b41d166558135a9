import { type PropsWithChildren, useEffect, useState } from 'react';
import { fetchReachability, onReachability, type Reachability } from '#/platform/reachability';
import { useInside } from './loadInside';

/** Without any news the device counts as connected; whether the internet itself answers doesn't matter. */
const isConnected = (report?: Reachability) =>
  Boolean(report && (report.isConnected ?? report.isInternetReachable === null));

/** Shows the offline view in place of the whole app while there is no connection. */
export function NetworkCheckProvider({ children }: PropsWithChildren) {
  const [connected, setConnected] = useState(true);
  const inside = useInside();
  useEffect(() => onReachability((report) => setConnected(isConnected(report))), []);

  const retry = () =>
    fetchReachability().then(
      (report) => setConnected(isConnected(report)),
      () => setConnected(false),
    );
  if (connected) return children;
  return inside && <inside.OfflineView onRetry={retry} />;
}
