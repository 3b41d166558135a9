import { decimalSign } from '#/platform/locale';
import { readNumber } from './typedNumber';

jest.mock('#/platform/locale', () => ({ decimalSign: jest.fn() }));

test.each([
  ['1.000', 1, Number.NaN],
  ['12.500', 12.5, Number.NaN],
  ['12.5', 12.5, 12.5],
  ['1.234', 1.234, 1.234],
  ['0.500', 0.5, 0.5],
  ['150.2555', 150.2555, 150.2555],
])('"%s" is %d, and %d on a phone that writes a comma before decimals', (text, number, elsewhere) => {
  jest.mocked(decimalSign).mockReturnValue('.');
  expect(readNumber(text)).toBe(number);
  jest.mocked(decimalSign).mockReturnValue(',');
  expect(readNumber(text)).toBe(elsewhere);
});
