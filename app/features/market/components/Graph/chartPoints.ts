import type { SymbolHistory } from '#/features/market/state/history';
import { getSessionNow } from '#/features/market/state/marketNow';
import { inNewYork, parseUSDateWithTimeZone } from '#/localization/newYork';
import type { ChartPoint, TrendColors } from './chartPage';

const shades = (color: string): TrendColors => ({
  line: `rgba(${color}, 1)`,
  top: `rgba(${color}, 0.2)`,
  bottom: `rgba(${color}, 0)`,
});
const falling = shades('255, 82, 82');
const rising = shades('0, 179, 134');

export const trendColors = (history: readonly SymbolHistory[]) =>
  (history[0]?.price ?? 0) > (history.at(-1)?.price ?? 0) ? falling : rising;

/** Reading a date costs more than drawing its point, and the history of a day grows with every trade. */
const instants = new WeakMap<SymbolHistory, number>();

function instantOf(point: SymbolHistory) {
  let instant = instants.get(point);
  if (instant === undefined) {
    instant = parseUSDateWithTimeZone(point.date);
    instants.set(point, instant);
  }
  return instant;
}

const label = (instant: number, pattern: string) =>
  Number.isNaN(instant) ? '' : inNewYork(instant).format(pattern);

const TIME = 'hh:mm A';

const everyPoint = (history: readonly SymbolHistory[], pattern: string): ChartPoint[] =>
  history.map((point) => ({ label: label(instantOf(point), pattern), price: point.price ?? 0 }));

/** A point for each day, under New York's date. */
export const dayPoints = (history: readonly SymbolHistory[]) => everyPoint(history, 'MMM D, YYYY');

const MINUTE = 60_000;

/**
 * Makes the line of a day: the last price of each minute, under New York's time. Of a history that has only grown since
 * the last call, it looks at what is new. A day that is loaded before or after the regular session, when trades are few,
 * shows them all.
 */
export function dayLine() {
  let minutes = new Map<number, SymbolHistory>();
  let seen: readonly SymbolHistory[] = [];
  let showsAll = false;
  return (history: readonly SymbolHistory[]): ChartPoint[] => {
    const hasGrown = seen.length > 0 && history[seen.length - 1] === seen.at(-1);
    if (!hasGrown) {
      minutes = new Map();
      showsAll = ['pre-market', 'post-market'].includes(getSessionNow());
    }
    const news = history.slice(hasGrown ? seen.length : 0);
    seen = history;
    if (showsAll) return everyPoint(history, TIME);
    for (const point of news) {
      const instant = instantOf(point);
      if (Number.isNaN(instant)) continue;
      const minute = Math.floor(instant / MINUTE);
      const earlier = minutes.get(minute);
      if (!earlier || instantOf(earlier) <= instant) minutes.set(minute, point);
    }
    return [...minutes]
      .sort(([one], [other]) => one - other)
      .map(([minute, { price = 0 }]) => ({ label: minuteLabel(minute), price }));
  };
}

const labels = new Map<number, string>();

function minuteLabel(minute: number) {
  const known = labels.get(minute);
  if (known) return known;
  const written = label(minute * MINUTE, TIME);
  labels.set(minute, written);
  return written;
}
