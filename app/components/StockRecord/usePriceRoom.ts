import { useWindowDimensions } from 'react-native';

/**
 * For the style of a price that moves beside a name. A 1 is half as wide as a 0: without this room, the name would break
 * into one line and two by turns. Larger letters need more of it, but never half of the row.
 */
export const usePriceRoom = () =>
  ({ minWidth: `${Math.min(30 * useWindowDimensions().fontScale, 45)}%` }) as const;
