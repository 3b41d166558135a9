import { number } from 'yup';

/**
 * The number that a typed text is from end to end: digits, no more than a number holds, and one decimal sign. Nothing
 * leaves with half of what was typed, or with what somebody else might read another way: send the number, not the text.
 */
export const readNumber = (text = ''): number => {
  if (text === '') return 0;
  return /^\s*-?(\d{1,15}(\.\d*)?|\.\d+)\s*$/.test(text) ? Number(text) : Number.NaN;
};

/** The rule for a field of a form that takes such a number. */
export const typedNumber = (notANumber: string) =>
  number()
    .transform((_, text) => readNumber(text))
    .typeError(notANumber);
