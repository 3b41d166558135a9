import { useEffect, useState } from 'react';
import { Keyboard } from 'react-native';
import { figuresOf } from '#/features/trading/state/orderForm';
import { TradeSelector } from '#/features/trading/state/tradeSlice';
import { useAppSelector } from '#/services/store';
import { startOf } from './orderEntry';

/**
 * What the form starts with, and starts anew with when the open order that it changes has been changed on another
 * phone: all figures of an order are sent, and those of before would undo that.
 */
export function useOrderStart(...[params, orderTypes]: Parameters<typeof startOf>) {
  const [start, setStart] = useState(() => startOf(params, orderTypes));
  const orders = useAppSelector(TradeSelector.getOpenTrade);
  const tradeData = orders.find(({ ourRef }) => ourRef && ourRef === params.tradeData?.ourRef);
  const now = tradeData && startOf({ ...params, tradeData }, orderTypes);
  if (now && figuresOf(now.orderType).some((figure) => now[figure] !== start[figure])) setStart(now);
  // What is typed next would stand behind the new figure: 22 shares in place of 12.
  // biome-ignore lint/correctness/useExhaustiveDependencies: another start is the reason.
  useEffect(() => Keyboard.dismiss(), [start]);
  return start;
}
