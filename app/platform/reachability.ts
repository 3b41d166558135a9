import NetInfo from '@react-native-community/netinfo';

/** What the device knows of its connection; null where it can't tell. */
export interface Reachability {
  isConnected: boolean | null;
  isInternetReachable: boolean | null;
}

export const onReachability = (listener: (report: Reachability) => void) =>
  NetInfo.addEventListener(listener);
export const fetchReachability = (): Promise<Reachability> => NetInfo.fetch();
