type Draw = () => Promise<void>;

/** Lets the person finish their name first. */
const AFTER_LAST_LETTER = 2000;

const waiting = new Map<ReturnType<typeof setTimeout>, Draw>();

/** Draws a typed signature soon; gives how to call it off. */
export function drawSoon(draw: Draw) {
  const timer = setTimeout(() => {
    waiting.delete(timer);
    draw();
  }, AFTER_LAST_LETTER);
  waiting.set(timer, draw);
  return () => {
    clearTimeout(timer);
    waiting.delete(timer);
  };
}

/** Draws now what is still to be drawn: once a signature is out of sight, there is nothing to take a picture of. */
export async function signaturesDrawn() {
  const draws = [...waiting.entries()];
  await Promise.all(
    draws.map(([timer, draw]) => {
      clearTimeout(timer);
      waiting.delete(timer);
      return draw();
    }),
  );
}
