/*
 * Works out share prices from nothing but a company's symbol, its base price and a moment in time.
 * Quotes and bars first find the trading days that have begun by the clock's time, then turn New
 * York hours on those days into instants and ask for the price at each. No price is stored, so a
 * chart and a quote agree wherever they ask for the same instant. The one thing remembered is the
 * list of recent trading days, which is slow to rebuild.
 */
import type { Dayjs } from 'dayjs';
import {
  getMarketCountdown,
  getUsEarlyCloseDays,
  getUsMarketHolidays,
} from '../../app/features/market/state/marketHours';
import { fromNewYork, inNewYork } from '../../app/localization/newYork';
import type { Clock } from '../clock';
import { type Company, companies } from './companies';

const SECOND = 1000;
const MINUTE = 60 * SECOND;
const YEAR = 365 * 24 * 60 * MINUTE;

/** A number between -1 and 1 that looks random and is always the same for the same place. */
function chance(seed: number, octave: number, index: number) {
  // Math.imul keeps the multiplication within 32 bits; a plain product would outgrow what a number
  // holds exactly and lose its low bits.
  let hash = seed ^ Math.imul(octave + 1, 0x9e3779b1) ^ Math.imul(index | 0, 0x85ebca6b);
  hash = Math.imul(hash ^ (hash >>> 15), 0x2c1b3c6d);
  hash = Math.imul(hash ^ (hash >>> 12), 0x297a2d39);
  // The unsigned shift gives 0 to 2^32 - 1, so dividing by 2^31 and taking away 1 lands between -1
  // and just under 1.
  return ((hash ^ (hash >>> 15)) >>> 0) / 2 ** 31 - 1;
}

const seedOf = (symbol: string) =>
  [...symbol].reduce((seed, letter) => Math.imul(seed, 31) + letter.charCodeAt(0), 7);

/** Waves from four seconds to years, each as high as a share moves in that time. */
const waves = Array.from({ length: 20 }, (_, octave) => {
  // Periods grow by 2.5 from 4 seconds to about 4.6 years. Heights follow the square root of the
  // period, as in a random walk: 0.28 for a year, about 0.6 for the longest wave.
  const period = 4 * SECOND * 2.5 ** octave;
  return { octave, period, height: 0.28 * Math.sqrt(period / YEAR) };
});

function wander(seed: number, time: number) {
  let sum = 0;
  for (const { octave, period, height } of waves) {
    const place = time / period;
    const index = Math.floor(place);
    const way = place - index;
    // Eases in and out, so that the curve has no kink where one stretch meets the next: a quarter
    // of the way gives 0.156, half gives 0.5. Each stretch ends on the value that the next begins
    // with, which keeps prices free of jumps.
    const smooth = way * way * (3 - 2 * way);
    const from = chance(seed, octave, index);
    sum += height * (from + (chance(seed, octave, index + 1) - from) * smooth);
  }
  return sum;
}

/**
 * Months count from 0, so this is 1 December 2026. At this instant growth is zero and the two
 * wander terms cancel, so a share costs exactly its listed price; moving the date shifts every
 * other price.
 */
const ANCHOR = Date.UTC(2026, 11, 1);
export const cents = (amount: number) => Math.round(amount * 100) / 100;

const keyOf = (day: Dayjs) => day.format('YYYY-MM-DD');
const isTradingDay = (day: Dayjs) =>
  day.day() % 6 !== 0 && !getUsMarketHolidays(day.year()).includes(keyOf(day));
const at = (day: Dayjs, minute: number) => fromNewYork(day.startOf('day').add(minute, 'minute'));
const closeOf = (day: Dayjs) =>
  at(day, getUsEarlyCloseDays(day.year()).includes(keyOf(day)) ? 13 * 60 : 16 * 60);

export interface Bar {
  time: number;
  price: number;
  opening: number;
  high: number;
  low: number;
  volume: number;
}

/** A market whose prices follow from the time alone: the same at every run, and always in motion while it is open. */
export class Market {
  constructor(private readonly clock: Clock) {}

  readonly companies = companies;
  find = (symbol: string) => companies.find((company) => company.symbol === symbol);

  priceAt({ symbol, price }: Company, time: number) {
    const seed = seedOf(symbol);
    // Growth is an exponent: a year after the anchor it is 0.09, a factor of about 1.094 before
    // the waves. The exponential also keeps the unrounded price above zero.
    const growth = (0.09 * (time - ANCHOR)) / YEAR;
    return cents(price * Math.exp(growth + wander(seed, time) - wander(seed, ANCHOR)));
  }

  get isMoving() {
    return getMarketCountdown(this.clock.now()).typeofMarket !== 'closed';
  }

  private recent = { minute: 0, days: [] as Dayjs[] };

  /** The newest trading days, today first if the market has opened already. */
  private tradingDays(count: number) {
    const now = this.clock.now();
    const minute = Math.floor(now / MINUTE);
    // The list can change only when a minute begins, so it holds for the whole minute. A longer
    // list also serves a shorter request; a longer request rebuilds it.
    if (this.recent.minute === minute && this.recent.days.length >= count)
      return this.recent.days.slice(0, count);
    const days: Dayjs[] = [];
    // A day counts from 4:00 in New York. On a Monday at 3:00 the newest trading day is therefore
    // still the Friday before, if that was no holiday.
    for (let day = inNewYork(now).startOf('day'); days.length < count; day = day.subtract(1, 'day'))
      if (isTradingDay(day) && at(day, 4 * 60) <= now) days.push(day);
    this.recent = { minute, days };
    return days;
  }

  /** When the last trade happened. */
  private lastTrade(day: Dayjs) {
    // Trading ends at 20:00, so the price stands still from then until the next trading day
    // begins.
    return Math.min(this.clock.now(), at(day, 20 * 60));
  }

  quote(company: Company) {
    const [today, before] = this.tradingDays(2) as [Dayjs, Dayjs];
    const open = at(today, 9 * 60 + 30);
    const last = this.lastTrade(today);
    const lastPrice = this.priceAt(company, last);
    const yesterdayClose = this.priceAt(company, closeOf(before));
    // Before 9:30 there is no opening price yet, and yesterday's close takes its place.
    const openingPrice = last < open ? yesterdayClose : this.priceAt(company, open);
    const seen = [lastPrice, openingPrice];
    // High and low come from samples a quarter of an hour apart, plus the opening and last price,
    // so a peak between two samples doesn't show.
    for (let time = open; time < last; time += 15 * MINUTE) seen.push(this.priceAt(company, time));
    const change = cents(lastPrice - yesterdayClose);
    return {
      lastPrice,
      change,
      changePercent: (change / yesterdayClose) * 100,
      openingPrice,
      yesterdayClose,
      dayHigh: Math.max(...seen),
      dayLow: Math.min(...seen),
      volume: Math.round((company.shares * 4000 * Math.max(last - open, 0)) / (390 * MINUTE)),
      marketCap: Math.round(lastPrice * company.shares * 1e6),
      tradeTime: last,
    };
  }

  private bar(company: Company, from: number, to: number): Bar {
    // High and low are not searched for but set 0.2 % beyond the two ends: 99 to 100 gives a low
    // of 98.80 and a high of 100.20.
    const price = this.priceAt(company, to);
    const opening = this.priceAt(company, from);
    return {
      time: to,
      price,
      opening,
      high: cents(Math.max(price, opening) * 1.002),
      low: cents(Math.min(price, opening) * 0.998),
      volume: Math.round(company.shares * (((to - from) / MINUTE) * 10)),
    };
  }

  /** A bar for each of the last trading days, the oldest first. */
  days(company: Company, count: number): Bar[] {
    return this.tradingDays(count)
      .map((day) => this.bar(company, at(day, 9 * 60 + 30), Math.min(this.lastTrade(day), closeOf(day))))
      .reverse();
  }

  /** A bar for each minute of the newest day. */
  minutes(company: Company): Bar[] {
    const [day] = this.tradingDays(1) as [Dayjs];
    const end = Math.min(this.lastTrade(day), closeOf(day));
    const bars: Bar[] = [];
    // Each bar ends a second before the next begins: the first runs from 9:30:00 to 9:30:59. The
    // newest is cut off at the last trade, and before 9:30 the list is empty.
    for (let time = at(day, 9 * 60 + 30); time < end; time += MINUTE)
      bars.push(this.bar(company, time, Math.min(time + MINUTE - SECOND, end)));
    return bars;
  }
}
