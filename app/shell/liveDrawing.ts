import { GlobalEvents } from './events';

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

/** Calls `draw` at the next drawing of prices after one of these has changed, until the returned function is called. */
export function followPrices(symbols: readonly string[], draw: () => void): () => void {
  const follow = () => drawSoon(draw);
  for (const symbol of symbols) GlobalEvents.on(symbol, follow);
  return () => {
    for (const symbol of symbols) GlobalEvents.off(symbol, follow);
    changed.delete(draw);
  };
}
