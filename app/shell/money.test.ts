import {
  allDigits,
  cut,
  formatLargeUSD,
  formatPercentage,
  formatToFixed,
  getCurrencySymbol,
  multiply,
  subtract,
} from './money';

test.each([
  [8.2, '8.20'],
  [19.99, '19.99'],
  [0.29, '0.29'],
  [1.999, '1.99'],
  [-1.999, '-1.99'],
  [100 * 4.35, '435.00'],
  [0.1 + 0.2, '0.30'],
  [1e-9, '0.00'],
  [0.009, '0.00'],
  [-0.009, '0.00'],
  [123456789012.34, '123456789012.34'],
  [1e16, '10000000000000000.00'],
  [0, '0.00'],
])('%d is cut to %s', (value, text) => {
  expect(cut(value)).toBe(text);
});

test.each([
  [1e-7, '0.0000001'],
  [1.33e-6, '0.00000133'],
  [12345.678901234567, '12345.678901234567'],
  [0.1195, '0.1195'],
  [2.5, '2.5'],
  [10, '10'],
  [1e21, '1000000000000000000000'],
  [-0.5, '-0.5'],
  [0, '0'],
])('%d has the digits %s', (value, text) => {
  expect(allDigits(value)).toBe(text);
});

test('no cent amount below 10,000 loses or gains a cent, nor does its product with a quantity', () => {
  for (let cents = 0; cents < 1_000_000; cents += 7) {
    const text = `${Math.floor(cents / 100)}.${String(cents % 100).padStart(2, '0')}`;
    if (cut(cents / 100) !== text) throw new Error(`${text} became ${cut(cents / 100)}`);
    const total = cents * 13;
    const sum = `${Math.floor(total / 100)}.${String(total % 100).padStart(2, '0')}`;
    if (cut(13 * (cents / 100)) !== sum) throw new Error(`13 × ${text} became ${cut(13 * (cents / 100))}`);
  }
});

test('a difference of amounts is exact to the cent, and none when they are equal', () => {
  expect(cut(subtract(3 * 100.1, 300))).toBe('0.30');
  expect(cut(subtract(98_765_432.57, 98_765_432))).toBe('0.57');
  expect(subtract(3 * 1.1, 3.3)).toBe(0);
});

test('formats of amounts', () => {
  expect(formatToFixed(Number.NaN, 4)).toBe('0.00');
  expect([Number.NaN, Number.POSITIVE_INFINITY].map((odd) => getCurrencySymbol('USD', odd))).toEqual([
    '$0.00',
    '$0.00',
  ]);
  expect(formatToFixed(undefined, 2)).toBe('0.00');
  expect([
    formatToFixed(2.5, 0, true),
    formatToFixed(-2.5, 0, true),
    formatToFixed(0.123456, 4, true),
  ]).toEqual(['3', '-2', '0.1235']);
  expect(formatPercentage(6.666, 2)).toBe('6.66');
  expect(multiply(undefined, 3)).toBe(0);
  expect([999.999, 1000, 999_999.99, 1_500_000, -2_345_678_900].map(formatLargeUSD)).toEqual([
    '999.99',
    '1.00k',
    '999.99k',
    '1.50mn',
    '-2.34bn',
  ]);
  expect(getCurrencySymbol()).toBe('$');
  expect(['INR', 'CHF', 'N/A'].map((code) => getCurrencySymbol(code))).toEqual(['₹', 'CHF', 'N/A']);
  expect(getCurrencySymbol('USD', -0.004)).toBe('-$0.00');
  expect(getCurrencySymbol('', 1234567.899, false)).toBe('$1234567.89');
  expect(getCurrencySymbol('USD', 8.2)).toBe('$8.20');
});
