import type { TradeOrderResponse } from '#/features/trading/state/orders';
import { ORDER_TYPE, OrderStatus } from '#/features/trading/state/orderTerms';
import { moneyOrDash } from '#/localization/formats';

/** The price that says most about an order: the one it waits for or, where it waits for none, the one it was filled at. */
export function orderPrice({ orderType, status, quote, ...order }: TradeOrderResponse): string {
  const { limitPx, stopPx, execPx, expectedPx } = order;
  const price = () => {
    if (orderType === ORDER_TYPE.LIMIT) return limitPx;
    if (orderType === ORDER_TYPE.STOP_LOSS) return stopPx;
    const waitsForNone = orderType === ORDER_TYPE.MARKET || orderType === ORDER_TYPE.NOTIONAL;
    if (waitsForNone && status !== OrderStatus.Filled) return undefined;
    return execPx || limitPx || expectedPx || quote?.lastPrice;
  };
  // A price of 0 is one that nobody knows.
  return moneyOrDash(price() || undefined);
}
