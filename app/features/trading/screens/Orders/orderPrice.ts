import type { TradeOrderResponse } from '#/features/trading/state/orders';
import { ORDER_TYPE, OrderStatus } from '#/features/trading/state/orderTerms';
import { toCurrencyFormat } from '#/localization/formats';
import { formatToFixed } from '#/shell/money';

/** The price that says most about an order: the one it waits for or, where it waits for none, the one it was filled at. */
export function orderPrice({ orderType, status, quote, ...order }: TradeOrderResponse): string {
  const hasNoPrice = orderType === ORDER_TYPE.MARKET || orderType === ORDER_TYPE.NOTIONAL;
  if (hasNoPrice && status !== OrderStatus.Filled) return '-';
  const { limitPx, stopPx, execPx, expectedPx } = order;
  const known = () => {
    if (orderType === ORDER_TYPE.LIMIT) return limitPx;
    if (orderType === ORDER_TYPE.STOP_LOSS) return stopPx;
    return execPx || limitPx || expectedPx || quote?.lastPrice;
  };
  const price = known();
  return price ? toCurrencyFormat(formatToFixed(price, 2)) : '-';
}
