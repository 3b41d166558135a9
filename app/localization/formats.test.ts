import { moveTo } from '../../tests/zone';
import {
  differenceIn,
  formatToMMDDYYYY,
  formattedDate,
  formattedDateOnly,
  fromNowString,
  getFormattedDate,
  getFormattedDateTime,
  getFormattedTime,
  getReceivedDateIOSFormat,
  getTimeStampForUniqueID,
  isToday,
} from './dates';
import {
  isNonUSCountry,
  isNumberString,
  toApiDateFormat,
  toCurrencyFormat,
  toDateFormat,
  toDateTimeStringFormat,
  toNumberString,
  toRemoveCurrencyFormat,
} from './formats';

beforeEach(() => {
  jest.useFakeTimers({ now: Date.parse('2025-02-03T20:00:00.123Z') });
});
afterEach(() => {
  jest.useRealTimers();
  moveTo('UTC');
});

const iso = 'YYYY-MM-DDTHH:mm:ss.sssZ';

/** What is asked, and its answer in India and, where that differs, in New York. */
const cases: [string, () => unknown, unknown, unknown?][] = [
  ['a date alone stays that day', () => getFormattedDate('2025-02-01'), '01/02/2025'],
  ['a date for the servers', () => formatToMMDDYYYY('2025-02-01'), '02/01/2025'],
  ['half past midnight', () => getFormattedTime('2025-02-01T00:30:00'), '12:30 AM'],
  [
    'a transfer, in the wall-clock time of India',
    () => formattedDate('02/03/2025 10:45:12 IST'),
    'Feb 03, 2025, 10.45 AM',
  ],
  [
    'a withdrawal, an instant',
    () => formattedDate('2025-02-03T20:05:00.000Z', iso),
    'Feb 04, 2025, 1.35 AM',
    'Feb 03, 2025, 3.05 PM',
  ],
  [
    'one with an offset and no fraction',
    () => formattedDate('2025-02-03T10:45:12+05:30', iso),
    'Feb 03, 2025, 10.45 AM',
    'Feb 03, 2025, 12.15 AM',
  ],
  ['the day of a report', () => formattedDateOnly('02/15/2025'), 'Feb 15, 2025'],
  ['no date', () => formattedDateOnly(''), ''],
  [
    'the night without 2 o’clock',
    () => getFormattedDateTime('2025-03-09T07:30:00Z'),
    '03/09/2025 01:00 PM',
    '03/09/2025 03:30 AM',
  ],
  ['an instant as a day', () => toDateFormat('2025-02-03T20:00:00Z'), '04/02/2025', '03/02/2025'],
  ['a typed day for the servers', () => toApiDateFormat('03/02/2025'), '2025-02-03'],
  [
    'a day with its zone',
    () => getReceivedDateIOSFormat('2025-02-03'),
    '2025-02-03T00:00:00.000+05:30',
    '2025-02-03T00:00:00.000-05:00',
  ],
  [
    'news',
    () => toDateTimeStringFormat(Date.UTC(2025, 1, 4, 5, 9, 49)),
    'February 04, 2025 10:39 AM',
    'February 04, 2025 12:09 AM',
  ],
  [
    'a closing day',
    () => toDateTimeStringFormat('2030-01-10'),
    'January 10, 2030 5:30 AM',
    'January 09, 2030 7:00 PM',
  ],
  ['today', () => [isToday('2025-02-03'), isToday('2025-02-04')], [false, true], [true, false]],
  ['an id', getTimeStampForUniqueID, '20250204013000123', '20250203150000123'],
  ['2 days', () => differenceIn('2025-02-05T20:00:00.123Z'), 2],
  ['an hour short of 2 days', () => differenceIn('2025-02-05T19:00:00.123Z'), 1],
  [
    'the past',
    () => [differenceIn('2025-02-01T19:00:00Z'), fromNowString('2025-02-01T19:00:00Z')],
    [-2, '2 days ago'],
  ],
  [
    'cents of a text',
    () => ['1234.5', '-12', '155.00', '8.2', '0.29', '-5.678', '1234567.899'].map(toCurrencyFormat),
    ['$1,234.50', '-$12.00', '$155.00', '$8.20', '$0.29', '-$5.67', '$1,234,567.89'],
  ],
  [
    'whole dollars of a number',
    () => [45, 1234.5, 100 * 4.35].map(toCurrencyFormat),
    ['$45', '$1,234', '$435'],
  ],
];

describe.each([
  ['Asia/Kolkata', 2],
  ['America/New_York', 3],
])('in %s', (zone, column) => {
  beforeEach(() => {
    moveTo(zone);
  });
  test.each(cases)('%s', (...row) => {
    expect(row[1]()).toEqual(row[column] ?? row[2]);
  });
});

test('an empty text stays empty, and what is no amount or date is not made into one', () => {
  expect([toCurrencyFormat(''), toDateFormat(''), toDateTimeStringFormat('')]).toEqual(['', '', '']);
  expect([toCurrencyFormat('abc'), toDateTimeStringFormat('abc')]).toEqual(['abc', '']);
});

test('texts as numbers and ids', () => {
  expect(['+91', '(0)98-76'].map(toNumberString)).toEqual(['91', '09876']);
  expect(toRemoveCurrencyFormat('$1,234,567.50')).toBe('1234567.50');
  expect(['', '-1.50', '1.', 'x'].map(isNumberString)).toEqual([true, true, false, false]);
  expect(['', '226', '101'].map(isNonUSCountry)).toEqual([false, false, true]);
});
