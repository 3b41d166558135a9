import dayjs, { type Dayjs } from 'dayjs';
import customParseFormat from 'dayjs/plugin/customParseFormat';
import utc from 'dayjs/plugin/utc';

dayjs.extend(customParseFormat);
dayjs.extend(utc);

const HOUR = 3_600_000;

/** The date of the n-th Sunday of a month. */
const sunday = (year: number, month: number, n: number) =>
  1 + ((7 - new Date(Date.UTC(year, month, 1)).getUTCDay()) % 7) + (n - 1) * 7;

/** Clocks go forward on the second Sunday of March and back on the first of November, at 2 o'clock. */
function offset(instant: number): number {
  const year = new Date(instant).getUTCFullYear();
  const summer = Date.UTC(year, 2, sunday(year, 2, 2), 7);
  const winter = Date.UTC(year, 10, sunday(year, 10, 1), 6);
  return instant >= summer && instant < winter ? -4 * HOUR : -5 * HOUR;
}

/**
 * What the clocks of New York show at an instant, whatever the device's own zone: a date to be read and formatted, not
 * an instant. A phone's own zone tables would give the same, at a hundred times the cost.
 */
export const inNewYork = (instant: number): Dayjs => dayjs.utc(instant + offset(instant));

/** The instant at which the clocks of New York show this. */
export function fromNewYork(wall: Dayjs): number {
  const summer = wall.valueOf() + 4 * HOUR;
  return offset(summer) === -4 * HOUR ? summer : summer + HOUR;
}

const zones: Readonly<Record<string, string>> = { EDT: '-04:00', EST: '-05:00' };

/**
 * Reads a time of the price history: "07/01/2025 09:31:00 EDT", or an ISO text, which without a zone means New York.
 * Gives an instant, or what is not a number when nothing can be read.
 */
export function parseUSDateWithTimeZone(text: unknown): number {
  if (typeof text !== 'string') return Number.NaN;
  const [zone = ''] = text.match(/\bE[DS]T\b/) ?? [];
  if (zone) {
    const local = dayjs.utc(text.replace(` ${zone}`, ''), 'MM/DD/YYYY HH:mm:ss', true);
    if (local.isValid()) return Date.parse(local.format('YYYY-MM-DDTHH:mm:ss') + zones[zone]);
  }
  if (/T.*(Z|[+-]\d\d:?\d\d)$/i.test(text)) return Date.parse(text);
  const wall = dayjs.utc(text);
  return wall.isValid() ? fromNewYork(wall) : Number.NaN;
}
