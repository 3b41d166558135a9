import { COMMON_VALUE } from '#/shell/constants';
import { cut, orUnknown } from '#/shell/money';
import { AppRegex } from '#/shell/patterns';
import {
  DISPLAY_DATE_FORMAT,
  DISPLAY_TIME_FORMAT,
  differenceIn,
  getFormattedDate,
  getFormattedDateTime,
  getFormattedTime,
  RECEIVED_DATE_FORMAT,
  readDate,
} from './dates';
import { getLocaleDetail } from './locale';

function dollars(digits: number) {
  const { languageTag, currency } = getLocaleDetail();
  const formatter = new Intl.NumberFormat(languageTag, {
    style: 'currency',
    currency,
    minimumFractionDigits: digits,
    maximumFractionDigits: digits,
  });
  return (amount: number) => formatter.format(Number(cut(amount, digits)));
}

const withCents = dollars(2);
const whole = dollars(0);

/** "$1,234.50" for an amount given as text, "$1,234" for a number. What is no amount is returned as it came. */
export function toCurrencyFormat(value: string | number): string {
  const amount = Number(value);
  if (value === '' || !Number.isFinite(amount)) return String(value);
  return typeof value === 'string' ? withCents(amount) : whole(amount);
}

/** "$1,234.50" for the person's money, and "-" as long as nobody knows how much it is. */
export const moneyOrDash = (amount?: number | null) => orUnknown(amount, withCents);

/**
 * "March 05, 2025 2:07 PM", the month in the device's language. A text that is a date alone means midnight UTC here,
 * whereas the other date formats take it as local midnight.
 */
export function toDateTimeStringFormat(value: string | number): string {
  const date = new Date(value);
  if (Number.isNaN(date.getTime())) return '';
  const month = date.toLocaleString(undefined, { month: 'long', calendar: 'gregory' });
  return `${month} ${getFormattedDateTime(date, 'DD, YYYY h:mm A')}`;
}

export const toDateFormat = (text: string, pattern = DISPLAY_DATE_FORMAT) =>
  text && getFormattedDate(text, pattern);

export const toApiDateFormat = (text: string, pattern = DISPLAY_DATE_FORMAT) =>
  text && readDate(text, pattern).format(RECEIVED_DATE_FORMAT);

export const toDateTimeFormat = (text: string) => text && getFormattedDateTime(text);

export const toTimeFormat = (text: string, pattern = DISPLAY_TIME_FORMAT) =>
  text && getFormattedTime(text, pattern);

export const toDifferenceInDays = (text: string) => differenceIn(text);

export const toNumberString = (text: string) => text.replace(AppRegex.replaceDigit, '');

export const toRemoveCurrencyFormat = (text: string) =>
  text.replace(AppRegex.replaceComm, '').replace(/\$/g, '');

export const toRemoveFractionDigits = (text: string) => text.replace('.00', '');

export const toPercentageFormat = (text: string) => text && `${text}%`;

export const toRemovePercentageFormat = (text: string) => text.replace('%', '');

export const isNumberString = (text: string) => text === '' || AppRegex.validFloatNumber.test(text);

export const isNonUSCountry = (id: string) => id !== '' && id !== COMMON_VALUE.staticUSCountryID;
