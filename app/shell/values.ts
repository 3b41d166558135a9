import { isValidElement } from 'react';

/** Whether there is something: numbers and flags always count, texts, lists and tables when they hold anything. */
export function isPresentValue(value: unknown): boolean {
  if (value === null || value === undefined) return false;
  if (typeof value === 'string') return value.length > 0;
  return typeof value === 'object' ? Object.keys(value).length > 0 : true;
}

/** Cuts a list into pieces of `size`; the last may be shorter. */
export function chunkData<T>(list: readonly T[], size: number): T[][] {
  const chunks: T[][] = [];
  for (let start = 0; start < list.length; start += size) chunks.push(list.slice(start, start + size));
  return chunks;
}

/** A copy without entries that are missing, empty, zero or false, and without tables that thereby hold nothing. */
export function cleanUndefOrNull<T extends object>(table: T): Partial<T> {
  const kept = Object.entries(table)
    .map(
      ([key, value]) => [key, value && typeof value === 'object' ? cleanUndefOrNull(value) : value] as const,
    )
    .filter(([, value]) => value && (typeof value !== 'object' || isPresentValue(value)));
  return (Array.isArray(table) ? kept.map(([, value]) => value) : Object.fromEntries(kept)) as Partial<T>;
}

export const isValidComponent = (value: unknown) => isValidElement(value);

/** A copy with other values, which is still of the same class. */
export const withChange = <T extends object>(record: T, change: object): T =>
  Object.assign(Object.create(Object.getPrototypeOf(record)), record, change);

/** The messages of a form by field. */
export type FormErrors = Readonly<Record<string, string | undefined>>;

export interface NestedErrors {
  [field: string]: string | NestedErrors | undefined;
}

const stepsOf = (path: string) => path.split(/[.[\]]+/).filter(Boolean);

/** Each error placed where its key, taken as a path ("address.city", "rows[0].name"), leads. */
function nested(errors: FormErrors): NestedErrors {
  const fields: NestedErrors = {};
  for (const [key, message] of Object.entries(errors)) {
    const path = stepsOf(key);
    const last = path.pop() ?? key;
    let place = fields;
    for (const step of path) {
      const next = place[step];
      place = place[step] = typeof next === 'object' ? next : {};
    }
    place[last] = message;
  }
  return fields;
}

/** For a form that is checked when it is sent: its button is never disabled, and every error shows. */
export const validateFormOnPress = (errors: FormErrors) => ({
  isFormDisabled: false,
  errorFields: nested(errors),
});

/**
 * For a form that is checked while it is filled in: only what was filled in shows its error, and the form can't be sent
 * while there is one, or while a field is empty that may not be. The fields in `optional`, and those with a flag, may.
 */
export function validateForm(
  errors: FormErrors,
  values: Readonly<Record<string, unknown>>,
  optional: readonly string[] = [],
  flags: Readonly<Record<string, boolean | undefined>> = {},
) {
  const valueAt = (path: string) =>
    stepsOf(path).reduce<unknown>(
      (place, step) => (place as NestedErrors | null | undefined)?.[step],
      values,
    );
  const shown = Object.entries(errors).filter(([key, message]) => message && isPresentValue(valueAt(key)));
  const isMissing = (field: string) =>
    !optional.includes(field) && !flags[field] && !isPresentValue(values[field]) && Boolean(errors[field]);
  return {
    isFormDisabled: shown.length > 0 || Object.keys(values).some(isMissing),
    errorFields: nested(Object.fromEntries(shown)),
  };
}
