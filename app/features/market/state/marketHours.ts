import type { Dayjs } from 'dayjs';
import { fromNewYork, inNewYork } from '#/localization/newYork';
import { twoDigits } from '#/shell/time';

/** All days and times here are those that New York's calendars and clocks show. */

const SATURDAY = 6;
const SUNDAY = 0;
const MONDAY = 1;
const THURSDAY = 4;
const FRIDAY = 5;

/** Minutes of the day. */
export const minutes = {
  preMarket: 4 * 60,
  open: 9 * 60 + 30,
  close: 16 * 60,
  earlyClose: 13 * 60,
  postMarket: 20 * 60,
};

export const newYorkDay = (year: number, month: number, date: number) =>
  inNewYork(Date.UTC(year, 0, 15))
    .startOf('year')
    .month(month - 1)
    .date(date);
export const keyOf = (day: Dayjs) => day.format('YYYY-MM-DD');

/** The n-th such weekday of a month, both counted from 1, Sunday being 0. */
export function getNthWeekday(year: number, month: number, weekday: number, n: number): Dayjs {
  const first = newYorkDay(year, month, 1);
  return first.add(((weekday - first.day() + 7) % 7) + (n - 1) * 7, 'day');
}

export function getLastMondayOfMay(year: number): Dayjs {
  const last = newYorkDay(year, 5, 31);
  return last.subtract((last.day() - MONDAY + 7) % 7, 'day');
}

/** Easter Sunday of the Gregorian calendar, after Gauss and Butcher. */
export function getEaster(year: number): Dayjs {
  const golden = year % 19;
  const century = Math.floor(year / 100);
  const ofCentury = year % 100;
  const correction = Math.floor((century + 8) / 25);
  const epact =
    (19 * golden + century - Math.floor(century / 4) - Math.floor((century - correction + 1) / 3) + 15) % 30;
  const weekday = (32 + 2 * (century % 4) + 2 * Math.floor(ofCentury / 4) - epact - (ofCentury % 4)) % 7;
  const late = Math.floor((golden + 11 * epact + 22 * weekday) / 451);
  const days = epact + weekday - 7 * late + 114;
  return newYorkDay(year, Math.floor(days / 31), (days % 31) + 1);
}

function getIndependenceDay(year: number): Dayjs {
  const day = newYorkDay(year, 7, 4);
  if (day.day() === SATURDAY) return day.subtract(1, 'day');
  return day.day() === SUNDAY ? day.add(1, 'day') : day;
}

/** The days of a year on which the market doesn't open. */
export const getUsMarketHolidays = (year: number): string[] =>
  [
    newYorkDay(year, 1, 1),
    getNthWeekday(year, 1, MONDAY, 3),
    getNthWeekday(year, 2, MONDAY, 3),
    getEaster(year).subtract(2, 'day'),
    getLastMondayOfMay(year),
    getIndependenceDay(year),
    getNthWeekday(year, 9, MONDAY, 1),
    getNthWeekday(year, 11, THURSDAY, 4),
    newYorkDay(year, 12, 25),
  ].map(keyOf);

/** The days of a year on which it closes at one o'clock. */
export function getUsEarlyCloseDays(year: number): string[] {
  const christmasEve = newYorkDay(year, 12, 24);
  const isWeekday = christmasEve.day() >= MONDAY && christmasEve.day() <= FRIDAY;
  const dayAfterThanksgiving = getNthWeekday(year, 11, THURSDAY, 4).add(1, 'day');
  return [dayAfterThanksgiving, ...(isWeekday ? [christmasEve] : [])].map(keyOf);
}

/** The clock is read every few seconds, by every list on the screen. */
const calendars = new Map<number, { holidays: string[]; earlyCloses: string[] }>();

function calendarOf(year: number) {
  const known = calendars.get(year);
  if (known) return known;
  const calendar = { holidays: getUsMarketHolidays(year), earlyCloses: getUsEarlyCloseDays(year) };
  calendars.set(year, calendar);
  return calendar;
}

export const isWeekendDay = (day: Dayjs) => day.day() === SATURDAY || day.day() === SUNDAY;

const isTradingDay = (day: Dayjs) =>
  !isWeekendDay(day) && !calendarOf(day.year()).holidays.includes(keyOf(day));

const at = (day: Dayjs, minute: number) => day.startOf('day').add(minute, 'minute');

function getNextMarketOpen(from: Dayjs): Dayjs {
  let day = from.add(1, 'day');
  while (!isTradingDay(day)) day = day.add(1, 'day');
  return at(day, minutes.open);
}

export type MarketState = 'closed' | 'pre-market' | 'regular' | 'post-market';

/** By the time of day alone, as if the market opened every day. */
export function sessionOf(now: Dayjs, close: number): MarketState {
  const minute = now.hour() * 60 + now.minute();
  if (minute < minutes.preMarket || minute >= minutes.postMarket) return 'closed';
  if (minute < minutes.open) return 'pre-market';
  return minute < close ? 'regular' : 'post-market';
}

/** Where the market stands, when it next opens or closes, and how long that takes. */
export function getMarketCountdown(instant: number) {
  const now = inNewYork(instant);
  const isEarly = calendarOf(now.year()).earlyCloses.includes(keyOf(now));
  const close = isEarly ? minutes.earlyClose : minutes.close;
  const typeofMarket = isTradingDay(now) ? sessionOf(now, close) : 'closed';
  const isMarketOpen = typeofMarket === 'regular';

  const opensToday = isTradingDay(now) && now.isBefore(at(now, minutes.open));
  const event = isMarketOpen ? at(now, close) : opensToday ? at(now, minutes.open) : getNextMarketOpen(now);
  const eventTime = new Date(fromNewYork(event));
  const seconds = Math.floor((eventTime.getTime() - instant) / 1000);
  const countdown = [
    Math.floor(seconds / 3600),
    twoDigits(Math.floor(seconds / 60) % 60),
    twoDigits(seconds % 60),
  ].join(':');
  return { isMarketOpen, nextEvent: isMarketOpen ? 0 : 1, eventTime, countdown, typeofMarket };
}
