import { useEffect, useState } from 'react';
import { GlobalEvents, type StockInfo } from '#/shell/events';
import { followPrices } from '#/shell/liveDrawing';
import { isPrice } from '#/shell/money';

export type LiveQuote = Omit<StockInfo, 'symbol'>;

const UNPRICED: LiveQuote = {};

interface FetchedPrice {
  lastPrice?: number | null;
  change?: number | null;
  changePercent?: number | null;
}

/** What a fetched quote says of the price. */
export const startOf = ({ lastPrice, change, changePercent }: FetchedPrice): LiveQuote => ({
  lastPx: lastPrice,
  change,
  changePercent,
});

/**
 * The newest quote of a symbol; `start` as long as none was published. So a call that loads quotes publishes them, by
 * `quotePublisher`: what was streamed hours ago would hide them otherwise. Of a symbol whose price nobody knows, it says
 * nothing: neither a price nor a change.
 *
 * Whoever uses it is drawn at every change, so it belongs into the smallest component that shows the price.
 */
export function useLiveQuote(symbol: string, start: LiveQuote): LiveQuote {
  const [quote, setQuote] = useState(() => GlobalEvents.getStockInfo(symbol));
  useEffect(() => {
    const draw = () => setQuote(GlobalEvents.getStockInfo(symbol));
    // The price may have moved between the first drawing and now, and may not move again for long.
    draw();
    return followPrices([symbol], draw);
  }, [symbol]);
  // In a list that reuses its rows, this one may just have been another company's.
  const published = quote?.symbol === symbol ? quote : GlobalEvents.getStockInfo(symbol);
  return published ?? (isPrice(start.lastPx) ? start : UNPRICED);
}
