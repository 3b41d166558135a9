import { wasOnEarlierDay } from '#/features/market/state/marketNow';
import { useMarketClock } from '#/features/market/state/useMarketClock';
import { useUnsettledSince } from '#/services/unsettled';

/** An order of an earlier day has an outcome that nobody saw. If it was filled, no list of orders holds it any more. */
export function useHasLostOrder() {
  const since = useUnsettledSince('order');
  return useMarketClock(() => since !== undefined && wasOnEarlierDay(since));
}
