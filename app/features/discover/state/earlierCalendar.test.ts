import { isMarketOpenNow } from './earlierCalendar';

/** The instants are written with their offsets, so that nothing here leans on what is tested. */
const isOpenAt = (time: string) => {
  jest.setSystemTime(new Date(time));
  return isMarketOpenNow();
};

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

test.each([
  ['an ordinary day in winter', '2026-01-14', '-05:00', '16:00'],
  ['an ordinary day in summer', '2026-07-15', '-04:00', '16:00'],
  ['Juneteenth', '2026-06-19', '-04:00', '16:00'],
  ['the day after Thanksgiving', '2025-11-28', '-05:00', '13:00'],
  ['Christmas Eve', '2025-12-24', '-05:00', '13:00'],
  ['Christmas Eve before a Christmas on a Saturday', '2027-12-24', '-05:00', '13:00'],
  ["New Year's Eve before a New Year on a Saturday", '2027-12-31', '-05:00', '16:00'],
  ['the day before a Fourth of July on a Saturday', '2026-07-03', '-04:00', '13:00'],
  ['the day before a Fourth of July on a Friday', '2025-07-03', '-04:00', '16:00'],
  ['the day after a Fourth of July on a Sunday', '2027-07-05', '-04:00', '16:00'],
])('%s, %s, has a session from half past nine on', (_, day, offset, close) => {
  const at = (time: string) => isOpenAt(`${day}T${time}${offset}`);
  expect([at('09:29:59.999'), at('09:30:00'), at(`${close}:00`)]).toEqual([false, true, false]);
  jest.setSystemTime(new Date(`${day}T${close}:00${offset}`).getTime() - 1);
  expect(isMarketOpenNow()).toBe(true);
});

test.each([
  '2026-07-11',
  '2026-07-12',
  '2026-01-01',
  '2026-01-19',
  '2026-02-16',
  '2024-03-29',
  '2025-04-18',
  '2026-04-03',
  '2027-03-26',
  '2026-05-25',
  '2025-07-04',
  '2026-09-07',
  '2025-11-27',
  '2026-12-25',
  '2023-12-24',
])('%s has none', (day) => {
  expect(['14:00', '15:30', '17:00', '19:30'].some((time) => isOpenAt(`${day}T${time}:00Z`))).toBe(false);
});
