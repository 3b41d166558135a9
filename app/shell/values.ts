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

export interface NestedErrors {
  [field: string]: string | NestedErrors | undefined;
}

/** A form's errors, each placed where its key, taken as a path ("address.city", "rows[0].name"), leads. */
export function errorFieldsOf(errors: Readonly<Record<string, string | undefined>>): NestedErrors {
  const fields: NestedErrors = {};
  for (const [key, message] of Object.entries(errors)) {
    const path = key.split(/[.[\]]+/).filter(Boolean);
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
