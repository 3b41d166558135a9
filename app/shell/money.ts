/**
 * Money is never rounded up on its way to the screen, and never loses a cent to binary fractions:
 * a value is brought to 14 significant decimal digits first (8.2 is 8.2000000000000, 100 × 4.35 is 435.00000000000)
 * and then cut on those digits. Every amount that the app shows passes through `cut`.
 */
const SIGNIFICANT = 14;

/** The plain decimal digits of a value's size, without exponent or sign; 0 for what is no number. */
function decimals(value: number, significant?: number): string {
  if (!Number.isFinite(value)) return '0';
  const [mantissa = '', power] = Math.abs(value)
    .toExponential(significant && significant - 1)
    .split('e');
  const digits = mantissa.replace('.', '');
  const point = Number(power) + 1;
  if (point <= 0) return `0.${'0'.repeat(-point)}${digits}`;
  if (point >= digits.length) return digits.padEnd(point, '0');
  return `${digits.slice(0, point)}.${digits.slice(point)}`;
}

/** The value with exactly `digits` decimals, the rest dropped: 1.999 gives "1.99"; nothing left has no sign. */
export function cut(value: number, digits = 2): string {
  const [whole = '0', fraction = ''] = decimals(value, SIGNIFICANT).split('.');
  const kept = digits > 0 ? `.${fraction.slice(0, digits).padEnd(digits, '0')}` : '';
  const size = whole + kept;
  return value < 0 && /[1-9]/.test(size) ? `-${size}` : size;
}

/** Uncut, for a number of shares: a text made of a small one otherwise would be "1e-7". */
export const allDigits = (value: number): string => (value < 0 ? '-' : '') + decimals(value);

/** A value cut to `digits` decimals, or, rounded, in its shortest form ("2.5", "3"). */
export function formatToFixed(value: number | null | undefined, digits: number, rounded = false): string {
  if (value === null || value === undefined || !Number.isFinite(value)) return '0.00';
  if (!rounded) return cut(value, digits);
  const power = 10 ** digits;
  return String(Math.round(Number((value * power).toPrecision(SIGNIFICANT))) / power);
}

/** A figure that isn't the person's money, rounded, with both decimals. */
export const roundedFigure = (value: number) => cut(Number(formatToFixed(value, 2, true)));

export const priceAmount = (value: number | null | undefined, digits: number) => formatToFixed(value, digits);

export const formatPercentage = (value: number, digits: number) => cut(value, digits);

/** A product in which a missing factor counts as 0. */
export function multiply(a: number | null | undefined, b: number | null | undefined): number {
  return (Number.isFinite(a) ? Number(a) : 0) * (Number.isFinite(b) ? Number(b) : 0);
}

/**
 * What one amount is more than another. The noise of binary fractions would outgrow a small difference of large amounts:
 * 3 × 100.10 less 300 would be 29 cents.
 */
export const subtract = (a: number, b: number): number => Number((a - b).toFixed(6));

/** Nothing is traded for nothing: a price of 0 is one that nobody knows. */
export const isPrice = (price?: number | null): price is number =>
  Number.isFinite(price) && Number(price) > 0;

/** Stands for what nobody knows. */
export const UNKNOWN = '-';

type Figure = number | null | undefined;
type Writer = (figure: number) => string;

export const orUnknown = (figure: Figure, write: Writer) =>
  Number.isFinite(figure) ? write(Number(figure)) : UNKNOWN;

/** "$1.20 (0.45%)": how far a price, or what hangs on it, has moved. */
export const changeText = (amount: Figure, percent: Figure, write: Writer, before = ' (', after = ')') =>
  orUnknown(amount, (known) =>
    orUnknown(percent, (share) => `${write(known)}${before}${formatPercentage(share, 2)}%${after}`),
  );

const bands = [
  { below: 1e6, unit: 1e3, suffix: 'k' },
  { below: 1e9, unit: 1e6, suffix: 'mn' },
  { below: 1e12, unit: 1e9, suffix: 'bn' },
  { below: Number.POSITIVE_INFINITY, unit: 1e12, suffix: 'tn' },
];

/** "1.50mn": an amount in its largest unit, without a currency sign. */
export function formatLargeUSD(amount: number): string {
  const size = Math.abs(amount);
  const sign = amount < 0 ? '-' : '';
  const band = size < 1e3 ? undefined : bands.find(({ below }) => size < below);
  return band ? `${sign}${cut(size / band.unit)}${band.suffix}` : sign + cut(size);
}

const symbols = new Map<string, string>();

function symbolOf(code: string): string {
  // The code comes from a service; one that can't be a currency's would end the app here.
  if (!/^[a-z]{3}$/i.test(code)) return code;
  let symbol = symbols.get(code);
  if (symbol === undefined) {
    const zero = new Intl.NumberFormat('en', { style: 'currency', currency: code }).format(0);
    symbol = zero.replace(/[\d.,\s]/g, '');
    symbols.set(code, symbol);
  }
  return symbol;
}

/** "$12.30" or "$1.50mn"; the sign of the currency alone when there is no amount. */
export function getCurrencySymbol(code = 'USD', amount?: number | null, abbreviate = true): string {
  const symbol = symbolOf(code || 'USD');
  if (amount === null || amount === undefined) return symbol;
  const size = Math.abs(amount);
  return `${amount < 0 ? '-' : ''}${symbol}${abbreviate ? formatLargeUSD(size) : cut(size)}`;
}

/** "1.23M", rounded, for figures that are not money. */
export function formatNumberValue(value: number): string {
  const size = Math.abs(value);
  if (size >= 1e12) return `${(value / 1e12).toFixed(2)}T`;
  if (size >= 1e9) return `${(value / 1e9).toFixed(2)}B`;
  if (size >= 1e6) return `${(value / 1e6).toFixed(2)}M`;
  if (size >= 1e3) return `${(value / 1e3).toFixed(2)}K`;
  return value.toLocaleString();
}
