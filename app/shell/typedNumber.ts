import { number } from 'yup';
import { decimalSign } from '#/platform/locale';

/**
 * Where a comma stands before the decimals, "1.000" is a thousand, and would leave as 1. "1.234" may be what
 * somebody holds of a share; as a price it leaves with its three decimals, which the order service judges.
 */
const isThousands = (text: string) => /^\s*-?[1-9]\d{0,2}\.\d\d0\s*$/.test(text) && decimalSign() !== '.';

/**
 * The number that a typed text is from end to end: digits, no more than a number holds, and one decimal sign. Nothing
 * leaves with half of what was typed, or with what somebody else might read another way: send the number, not the text.
 */
export const readNumber = (text = ''): number => {
  if (text === '') return 0;
  const isNumber = /^\s*-?(\d{1,15}(\.\d*)?|\.\d+)\s*$/.test(text);
  return isNumber && !isThousands(text) ? Number(text) : Number.NaN;
};

/** The rule for a field of a form that takes such a number. */
export const typedNumber = (notANumber: string) =>
  number()
    .transform((_, text) => readNumber(text))
    .typeError(notANumber);
