/*
 * Times how long the app's model classes take to wrap a parsed answer, against `JSON.parse` on the
 * same text. Both are timed in every round, so a slow spell of the machine touches both sides of
 * the ratio.
 */
import { list, model, number, text } from '#/services/model';
import { median } from './median';

/**
 * The text given to a field is its key in the answer, so these must match the keys written below.
 */
class Lot extends model({ quantity: number('qty'), price: number('px'), bought: text('on') }) {}
class Position extends model({ symbol: text('sym'), name: text(), lots: list(() => Lot) }) {}
class Account extends model({ positions: list(() => Position) }) {}

const answer = JSON.stringify({
  positions: Array.from({ length: 500 }, (_, index) => ({
    sym: `SYM${index}`,
    name: `Company number ${index}`,
    lots: Array.from({ length: 3 }, (_, lot) => ({ qty: index + lot, px: 12.5 * lot, on: '2026-01-05' })),
  })),
});

function timeOf(work: () => unknown): number {
  const start = performance.now();
  work();
  return performance.now() - start;
}

/** How much longer it takes to make models of an answer than to parse it. */
export function modelRatio(): number {
  const parsed: number[] = [];
  const read: number[] = [];
  for (let round = 0; round < 200; round += 1) {
    parsed.push(timeOf(() => JSON.parse(answer)));
    // Parsed outside the timed call, so that only the making of models counts, and afresh for each
    // round.
    const plain = JSON.parse(answer);
    read.push(timeOf(() => Account.withInit(plain)));
  }
  return median(read) / median(parsed);
}
