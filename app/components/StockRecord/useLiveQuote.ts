import { useEffect, useState } from 'react';
import { GlobalEvents } from '#/shell/events';

/** What a quote of the stream says of a price. */
export interface LiveQuote {
  lastPx?: number | null;
  /** Against the previous close, in money and in percent. */
  change?: number | null;
  changePercent?: number | null;
}

/** In a busy market the prices of a screen are drawn together, no more often than an eye can follow. */
const PAUSE = 150;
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
 * The newest quote of a symbol, from `start` on. Whoever uses it is drawn at every change, so it belongs into the
 * smallest component that shows the price, keyed by its symbol.
 */
export function useLiveQuote(symbol: string, start: LiveQuote): LiveQuote {
  const [quote, setQuote] = useState(start);
  useEffect(() => {
    let newest: LiveQuote;
    const draw = () => setQuote(newest);
    const follow = (info: LiveQuote) => {
      if (!Number.isFinite(info.lastPx)) return;
      newest = info;
      drawSoon(draw);
    };
    GlobalEvents.on(symbol, follow);
    return () => {
      GlobalEvents.off(symbol, follow);
      changed.delete(draw);
    };
  }, [symbol]);
  return quote;
}
