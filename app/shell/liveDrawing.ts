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

/** Calls this at the next drawing of prices. */
export function drawSoon(draw: () => void) {
  changed.add(draw);
  if (pausing) return;
  pausing = true;
  requestAnimationFrame(drawChanged);
}

/** Whoever leaves the screen draws nothing more. */
export const cancelDrawing = (draw: () => void) => changed.delete(draw);
