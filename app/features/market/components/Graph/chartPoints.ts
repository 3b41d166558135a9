import type { SymbolHistory } from '#/features/market/state/history';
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

/** Reading a date costs more than drawing its point, and the line of a day is drawn with every price. */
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

/** A point for each day, under New York's date. */
export const dayPoints = (history: readonly SymbolHistory[]): ChartPoint[] =>
  history.map((point) => ({ label: label(instantOf(point), 'MMM D, YYYY'), price: point.price ?? 0 }));

const MINUTE = 60_000;

/** The line of one day: the last price of each minute, under New York's time. */
export function minutePoints(history: readonly SymbolHistory[]): ChartPoint[] {
  const sorted = history
    .filter((point) => !Number.isNaN(instantOf(point)))
    .sort((one, other) => instantOf(one) - instantOf(other));
  const minutes = new Map(
    sorted.map((point) => [Math.floor(instantOf(point) / MINUTE), point.price ?? 0] as const),
  );
  return [...minutes].map(([minute, price]) => ({ label: minuteLabel(minute), price }));
}

const labels = new Map<number, string>();

function minuteLabel(minute: number) {
  const known = labels.get(minute);
  if (known) return known;
  const written = label(minute * MINUTE, 'hh:mm A');
  labels.set(minute, written);
  return written;
}
