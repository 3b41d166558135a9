import {
  getEaster,
  getLastMondayOfMay,
  getNthWeekday,
  isWeekendDay,
  keyOf,
  minutes,
  newYorkDay,
  sessionOf,
} from '#/features/market/state/marketHours';
import { inNewYork } from '#/localization/newYork';
import { getServiceTime } from '#/services/tokens';

const [MONDAY, THURSDAY, SATURDAY] = [1, 4, 6];

/** The days without a session. One that falls on a weekend moves to no other day, and Juneteenth is none. */
const getUsMarketHolidays = (year: number): string[] =>
  [
    newYorkDay(year, 1, 1),
    getNthWeekday(year, 1, MONDAY, 3),
    getNthWeekday(year, 2, MONDAY, 3),
    getEaster(year).subtract(2, 'day'),
    getLastMondayOfMay(year),
    newYorkDay(year, 7, 4),
    getNthWeekday(year, 9, MONDAY, 1),
    getNthWeekday(year, 11, THURSDAY, 4),
    newYorkDay(year, 12, 25),
  ].map(keyOf);

/** The days whose session ends at one o'clock. */
const getUsEarlyCloseDays = (year: number): string[] =>
  [
    getNthWeekday(year, 11, THURSDAY, 4).add(1, 'day'),
    newYorkDay(year, 12, 24),
    ...(newYorkDay(year, 7, 4).day() === SATURDAY ? [newYorkDay(year, 7, 3)] : []),
  ].map(keyOf);

/** Whether the regular session runs, by the calendar of the second home screen. */
export function isMarketOpenNow(): boolean {
  const now = inNewYork(getServiceTime());
  const [year, today] = [now.year(), keyOf(now)];
  if (isWeekendDay(now) || getUsMarketHolidays(year).includes(today)) return false;
  const close = getUsEarlyCloseDays(year).includes(today) ? minutes.earlyClose : minutes.close;
  return sessionOf(now, close) === 'regular';
}
