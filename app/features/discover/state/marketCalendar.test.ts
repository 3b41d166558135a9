import dayjs from 'dayjs';
import { fromNewYork, inNewYork } from '#/localization/newYork';
import { getMarketCountdown } from './marketCalendar';

const at = (time: string, hasExtendedHours = true) =>
  getMarketCountdown(hasExtendedHours, fromNewYork(dayjs.utc(time)));

test.each([
  ['2025-07-03T12:59:59', true, 'regular', '00h 00m 01s'],
  ['2025-07-03T13:30:00', true, 'post-market', '06h 30m 00s'],
  ['2025-07-03T13:30:00', false, 'closed', '92h 00m 00s'],
  ['2025-04-18T10:00:00', true, 'closed', '71h 30m 00s'],
  ['2025-12-31T21:00:00', true, 'closed', '36h 30m 00s'],
  ['2025-10-18T08:00:00', true, 'closed', '49h 30m 00s'],
  ['2025-11-01T08:00:00', true, 'closed', '50h 30m 00s'],
  ['2025-11-03T03:00:00', true, 'closed', '06h 30m 00s'],
  ['2025-11-03T08:00:00', true, 'pre-market', '01h 30m 00s'],
  ['2025-11-03T08:00:00', false, 'closed', '01h 30m 00s'],
  ['2025-11-03T09:30:00', true, 'regular', '06h 30m 00s'],
  ['2025-11-03T17:00:00', true, 'post-market', '03h 00m 00s'],
  ['2025-11-03T17:00:00', false, 'closed', '16h 30m 00s'],
  ['2025-01-17T20:30:00', true, 'closed', '85h 00m 00s'],
  ['2027-12-24T15:59:59', true, 'regular', '00h 00m 01s'],
  ['2026-07-03T11:00:00', true, 'closed', '70h 30m 00s'],
])(
  'at %s in New York, extended hours %s, the market is "%s" for %s',
  (time, extended, session, countdown) => {
    expect(at(time, extended)).toMatchObject({ typeofMarket: session, countdown });
  },
);

test.each([
  ['2025-07-03T10:00:00', { nextHoliday: { name: 'Independence Day', date: '2025-07-04', daysLeft: 1 } }],
  ['2026-07-03T10:00:00', { todayHolidayName: 'Independence Day', isEarlyCloseDay: false }],
  ['2027-07-05T10:00:00', { todayHolidayName: 'Independence Day', isHolidayToday: true }],
  [
    '2025-04-18T10:00:00',
    { todayHolidayName: 'Good Friday', nextMarketOpenDays: 3, nextMarketOpenHours: 71 },
  ],
  ['2028-01-01T10:00:00', { todayHolidayName: "New Year's Day", isWeekend: true }],
  ['2033-07-03T10:00:00', { isWeekend: true, isEarlyCloseDay: true, nextMarketOpenDays: 2 }],
  ['2025-12-31T21:00:00', { nextHoliday: null, nextMarketOpenDays: 2 }],
  ['2025-11-03T08:00:00', { nextMarketOpenDays: 1, nextMarketOpenHours: 25 }],
  ['2025-05-26T10:00:00', { todayHolidayName: 'Memorial Day' }],
  ['2026-12-23T10:00:00', { nextHoliday: { name: 'Christmas', date: '2026-12-25', daysLeft: 2 } }],
])('the calendar at %s', (time, expected) => {
  expect(inNewYork(fromNewYork(dayjs.utc(time))).format('YYYY-MM-DDTHH:mm:ss')).toBe(time);
  expect(at(time)).toMatchObject(expected);
});
