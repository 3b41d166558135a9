import { useEffect, useState } from 'react';
import { GlobalEvents, type StockInfo } from '#/shell/events';

export type LiveQuote = Omit<StockInfo, 'symbol'>;

/** In a busy market the prices of a screen are drawn together, no more often than an eye can follow. */
const PAUSE = 250;
const changed = new Set<() => void>();
let pausing = false;

function drawChanged() {
  pausing = changed.size > 0;
  if (pausing) setTimeout(() => requestAnimationFrame(drawChanged), PAUSE);
  for (const draw of changed) draw();
  changed.clear();
}

function drawSoon(draw: () => void) {
  changed.add(draw);
  if (pausing) return;
  pausing = true;
  requestAnimationFrame(drawChanged);
}

/**
 * The newest quote of a symbol; `start` as long as none was published. So a call that loads quotes publishes them, by
 * `quotePublisher`: what was streamed hours ago would hide them otherwise.
 *
 * Whoever uses it is drawn at every change, so it belongs into the smallest component that shows the price.
 */
export function useLiveQuote(symbol: string, start: LiveQuote): LiveQuote {
  const [quote, setQuote] = useState(() => GlobalEvents.getStockInfo(symbol));
  useEffect(() => {
    let newest: StockInfo;
    const draw = () => setQuote(newest);
    const follow = (info: StockInfo) => {
      newest = info;
      drawSoon(draw);
    };
    GlobalEvents.on(symbol, follow);
    // The price may have moved between the first drawing and now, and may not move again for long.
    const published = GlobalEvents.getStockInfo(symbol);
    if (published) setQuote(published);
    return () => {
      GlobalEvents.off(symbol, follow);
      changed.delete(draw);
    };
  }, [symbol]);
  // In a list that reuses its rows, this one may just have been another company's.
  return quote?.symbol === symbol ? quote : (GlobalEvents.getStockInfo(symbol) ?? start);
}
