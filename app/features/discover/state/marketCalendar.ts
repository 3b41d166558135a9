import type { Dayjs } from 'dayjs';
import {
  getEaster,
  getLastMondayOfMay,
  getNthWeekday,
  isWeekendDay,
  keyOf,
  type MarketState,
  newYorkDay,
} from '#/features/market/state/marketHours';
import { fromNewYork, inNewYork } from '#/localization/newYork';
import { getServiceTime } from '#/services/tokens';
import { twoDigits } from '#/shell/time';

/**
 * The calendar that the first tab tells people of. The one that decides when prices stream, in `marketHours`, differs in
 * a few days.
 */
const [SUNDAY, MONDAY, THURSDAY, FRIDAY, SATURDAY] = [0, 1, 4, 5, 6];

interface Holiday {
  name: string;
  /** "YYYY-MM-DD" in New York. */
  date: string;
}

function getIndependenceDay(year: number) {
  const day = newYorkDay(year, 7, 4);
  if (day.day() === SATURDAY) return day.subtract(1, 'day');
  return day.day() === SUNDAY ? day.add(1, 'day') : day;
}

export const getUsMarketHolidays = (year: number): Holiday[] =>
  [
    { name: "New Year's Day", day: newYorkDay(year, 1, 1) },
    { name: 'Martin Luther King Jr. Day', day: getNthWeekday(year, 1, MONDAY, 3) },
    { name: 'Presidents Day', day: getNthWeekday(year, 2, MONDAY, 3) },
    { name: 'Good Friday', day: getEaster(year).subtract(2, 'day') },
    { name: 'Memorial Day', day: getLastMondayOfMay(year) },
    { name: 'Juneteenth', day: newYorkDay(year, 6, 19) },
    { name: 'Independence Day', day: getIndependenceDay(year) },
    { name: 'Labor Day', day: getNthWeekday(year, 9, MONDAY, 1) },
    { name: 'Thanksgiving', day: getNthWeekday(year, 11, THURSDAY, 4) },
    { name: 'Christmas', day: newYorkDay(year, 12, 25) },
  ].map(({ name, day }) => ({ name, date: keyOf(day) }));

/** The days on which the market closes at one o'clock. */
export function getUsEarlyCloseDays(year: number): string[] {
  const independenceDay = newYorkDay(year, 7, 4).day();
  const christmasEve = newYorkDay(year, 12, 24);
  return [
    ...(independenceDay >= MONDAY && independenceDay <= FRIDAY ? [newYorkDay(year, 7, 3)] : []),
    getNthWeekday(year, 11, THURSDAY, 4).add(1, 'day'),
    ...(christmasEve.day() >= MONDAY && christmasEve.day() <= THURSDAY ? [christmasEve] : []),
  ].map(keyOf);
}

const at = (day: Dayjs, hour: number, minute = 0) =>
  fromNewYork(day.startOf('day').add(hour * 60 + minute, 'minute'));

/** The calendar of a year is asked for every second. */
const calendars = new Map<number, { holidays: Holiday[]; earlyCloseDays: string[] }>();
function calendarOf(year: number) {
  const known = calendars.get(year);
  if (known) return known;
  const calendar = { holidays: getUsMarketHolidays(year), earlyCloseDays: getUsEarlyCloseDays(year) };
  calendars.set(year, calendar);
  return calendar;
}
const holidayOn = (day: Dayjs) => calendarOf(day.year()).holidays.find(({ date }) => date === keyOf(day));

/** The next day after today on which the market opens. */
function getNextOpeningDay(today: Dayjs) {
  let day = today.add(1, 'day');
  while (isWeekendDay(day) || holidayOn(day)) day = day.add(1, 'day');
  return day;
}

const HOUR = 3_600_000;
const DAY = 24 * HOUR;

function written(span: number) {
  const seconds = Math.max(0, Math.floor(span / 1000));
  const [hours, minutes] = [Math.floor(seconds / 3600), Math.floor(seconds / 60) % 60];
  return `${twoDigits(hours)}h ${twoDigits(minutes)}m ${twoDigits(seconds % 60)}s`;
}

/**
 * Which session runs, how long until the next change that matters to this person, and the days on which the market
 * keeps closed. Only some people may trade before and after the regular session.
 */
export function getMarketCountdown(hasExtendedHours = true, instant = getServiceTime()) {
  const now = inNewYork(instant);
  const today = keyOf(now);
  const { holidays, earlyCloseDays } = calendarOf(now.year());
  const holiday = holidayOn(now);
  const isWeekend = isWeekendDay(now);
  const isEarlyCloseDay = earlyCloseDays.includes(today);
  const isTradingDay = !isWeekend && !holiday;
  const [early, open, close, late] = [
    at(now, 4),
    at(now, 9, 30),
    at(now, isEarlyCloseDay ? 13 : 16),
    at(now, 20),
  ];

  const sessionToday = (): MarketState => {
    if (instant >= open && instant < close) return 'regular';
    if (!hasExtendedHours || instant < early || instant >= late) return 'closed';
    return instant < open ? 'pre-market' : 'post-market';
  };
  const typeofMarket = isTradingDay ? sessionToday() : 'closed';

  const nextDay = getNextOpeningDay(now);
  const nextOpening = at(nextDay, 9, 30);
  const opening = isTradingDay && instant < open ? open : nextOpening;
  const target = { regular: close, 'post-market': late, 'pre-market': opening, closed: opening }[
    typeofMarket
  ];

  const daysTo = (day: Dayjs) => Math.round(day.startOf('day').diff(now.startOf('day')) / DAY);
  const coming = holidays.find(({ date }) => date > today);
  return {
    typeofMarket,
    countdown: written(target - instant),
    isHolidayToday: Boolean(holiday),
    isWeekend,
    isEarlyCloseDay,
    nextHoliday: coming
      ? { ...coming, daysLeft: Math.round((Date.parse(coming.date) - Date.parse(today)) / DAY) }
      : null,
    todayHolidayName: holiday?.name ?? null,
    nextMarketOpenDays: daysTo(nextDay),
    nextMarketOpenHours: Math.floor((nextOpening - instant) / HOUR),
  };
}

export type MarketCountdown = ReturnType<typeof getMarketCountdown>;
