import dayjs from 'dayjs';
import { getMarketCountdown } from '#/features/discover/state/marketCalendar';
import { fromNewYork } from '#/localization/newYork';
import { closedDayOf, placeOf, sessionOf, spansOf, timelineOf } from './marketSessions';

const instant = (time: string) => fromNewYork(dayjs.utc(time));
const at = (time: string, extended = true) => getMarketCountdown(extended, instant(time));

test('each session in New York and in India, in winter and in summer', () => {
  const spans = (key: Parameters<typeof sessionOf>[0], day: string) =>
    spansOf(sessionOf(key), instant(`${day}T12:00:00`));
  expect(spans('regular', '2026-01-15')).toEqual({
    newYork: '9:30 AM - 4:00 PM EST',
    india: '8:00 PM - 2:30 AM IST',
  });
  expect(spans('closed', '2026-01-15').india).toBe('6:30 AM - 2:30 PM IST');
  expect(spans('regular', '2026-07-15').india).toBe('7:00 PM - 1:30 AM IST');
});

test.each([
  ['2025-11-03T10:15:00', true, ['9:30 AM', '4:00 PM']],
  ['2025-11-03T17:00:00', true, ['4:00 PM', '8:00 PM']],
  ['2025-11-03T17:00:00', false, ['4:00 PM', '12:00 AM']],
  ['2025-11-03T05:00:00', false, ['12:00 AM', '9:30 AM']],
  ['2025-11-03T02:00:00', true, ['12:00 AM', '4:00 AM']],
  ['2025-11-03T21:00:00', true, ['8:00 PM', '12:00 AM']],
  ['2025-07-03T14:00:00', false, ['1:00 PM', '12:00 AM']],
  ['2025-07-03T12:00:00', false, ['9:30 AM', '1:00 PM']],
  ['2025-07-03T14:00:00', true, ['1:00 PM', '8:00 PM']],
])('at %s, extended hours %s, what runs stands between %j', (time, extended, expected) => {
  const { ends } = timelineOf(at(time, extended), extended, instant(time));
  expect(ends.map(({ label }) => label)).toEqual(expected);
});

test.each([
  ['2025-10-18T10:00:00', '2 days', 'Weekend - Markets Closed'],
  ['2025-10-19T09:00:00', '1 day', 'Weekend - Markets Closed'],
  ['2025-10-19T10:00:00', '23h 30m 00s', 'Weekend - Markets Closed'],
  ['2028-01-01T10:00:00', '2 days', 'Market closed on account of'],
])('at %s the market opens in %s: %s', (time, opensIn, reason) => {
  expect(closedDayOf(at(time))).toMatchObject({ opensIn, reason });
  expect(closedDayOf(at('2025-11-03T10:15:00'))).toBeUndefined();
  expect([placeOf(5), placeOf(720), placeOf(1439)]).toEqual([2, 50, 98]);
});
