import { fromNewYork, inNewYork, parseUSDateWithTimeZone } from '#/localization/newYork';
import { blankTokens, setAuthTokens } from '#/services/tokens';
import { getMarketCountdown, getUsEarlyCloseDays, getUsMarketHolidays } from './marketHours';
import { isMarketOpenNow } from './marketNow';

const HOUR = 3_600_000;

/** The instant of a New York time, its offset written out so that nothing here leans on what is tested. */
const summer = (time: string) => Date.parse(`${time}-04:00`);
const winter = (time: string) => Date.parse(`${time}-05:00`);

test.each([
  // An ordinary Wednesday.
  [winter('2026-01-14T03:59:59'), 'closed', '5:30:01'],
  [winter('2026-01-14T04:00:00'), 'pre-market', '5:30:00'],
  [winter('2026-01-14T09:29:59'), 'pre-market', '0:00:01'],
  [winter('2026-01-14T09:30:00'), 'regular', '6:30:00'],
  [winter('2026-01-14T15:59:59.999'), 'regular', '0:00:00'],
  [winter('2026-01-14T16:00:00'), 'post-market', '17:30:00'],
  [winter('2026-01-14T19:59:59'), 'post-market', '13:30:01'],
  [winter('2026-01-14T20:00:00'), 'closed', '13:30:00'],
  // Weekends, the second before a Monday that is a holiday.
  [summer('2026-07-11T12:00:00'), 'closed', '45:30:00'],
  [winter('2026-01-16T16:00:00'), 'post-market', '89:30:00'],
  // The clocks change on the Sunday between: an hour less, an hour more.
  [winter('2026-03-06T16:00:00'), 'post-market', '64:30:00'],
  [summer('2026-10-30T16:00:00'), 'post-market', '66:30:00'],
  // Early closes.
  [winter('2026-11-27T12:59:59'), 'regular', '0:00:01'],
  [winter('2026-11-27T13:00:00'), 'post-market', '68:30:00'],
  [winter('2027-12-24T13:00:00'), 'post-market', '68:30:00'],
  // Holidays.
  [winter('2025-12-31T23:00:00'), 'closed', '34:30:00'],
  [summer('2026-07-03T10:00:00'), 'closed', '71:30:00'],
  [summer('2027-07-05T10:00:00'), 'closed', '23:30:00'],
  [summer('2026-06-19T10:00:00'), 'regular', '6:00:00'],
])('%d is %s, and the next event comes in %s', (instant, state, countdown) => {
  expect(getMarketCountdown(instant)).toMatchObject({
    typeofMarket: state,
    countdown,
    isMarketOpen: state === 'regular',
    nextEvent: state === 'regular' ? 0 : 1,
  });
});

test('the calendar of a year', () => {
  expect(getUsMarketHolidays(2026)).toEqual([
    '2026-01-01',
    '2026-01-19',
    '2026-02-16',
    '2026-04-03',
    '2026-05-25',
    '2026-07-03',
    '2026-09-07',
    '2026-11-26',
    '2026-12-25',
  ]);
  expect(getUsMarketHolidays(2024)[3]).toBe('2024-03-29');
  expect(getUsEarlyCloseDays(2028)).toEqual(['2028-11-24']);
});

test('the clocks of New York agree with the platform through every hour of two years', () => {
  const format = new Intl.DateTimeFormat('en-CA', {
    timeZone: 'America/New_York',
    hourCycle: 'h23',
    dateStyle: 'short',
    timeStyle: 'short',
  });
  for (let instant = Date.UTC(2025, 0); instant < Date.UTC(2027, 0); instant += HOUR) {
    const wall = inNewYork(instant);
    const shown = wall.format('YYYY-MM-DD, HH:mm');
    if (shown !== format.format(instant))
      throw new Error(`${new Date(instant).toISOString()} shows ${shown}`);
    // The hour that comes twice is read as its first time.
    expect([instant, instant - HOUR]).toContain(fromNewYork(wall));
  }
});

test.each([
  ['07/01/2025 09:31:00 EDT', '2025-07-01T13:31:00.000Z'],
  ['12/14/2026 16:00:00 EST', '2026-12-14T21:00:00.000Z'],
  ['2025-07-01T13:31:00Z', '2025-07-01T13:31:00.000Z'],
  ['2025-06-30', '2025-06-30T04:00:00.000Z'],
  ['2025-12-30 09:30:00', '2025-12-30T14:30:00.000Z'],
])('the history time %s is %s', (text, iso) => {
  expect(new Date(parseUSDateWithTimeZone(text)).toISOString()).toBe(iso);
});

test.each([undefined, 12, 'soon', ''])('%p is no time', (value) => {
  expect(parseUSDateWithTimeZone(value)).toBeNaN();
});

test("a phone whose clock is wrong sees the market's state all the same", () => {
  jest.useFakeTimers({ now: new Date('2026-12-22T04:00:00Z') });
  setAuthTokens({ ...blankTokens(), clockDifference: 11 * 3_600_000 });
  expect(isMarketOpenNow()).toBe(true);
  jest.useRealTimers();
});
