/** Where an option's text stands: a path into the record ("owner.name"), or a function of it. */
export type OptionKey<Option> = string | ((option: Option) => string);

/** Reads that text; a path that leads nowhere gives the empty text. */
export const optionReader = <Option>(key: OptionKey<Option>) =>
  typeof key === 'function' ? key : (option: Option) => valueAt(option, key);

function valueAt(option: unknown, path: string): string {
  let value = option;
  for (const step of path.split('.')) value = (value as Record<string, unknown> | null | undefined)?.[step];
  return value === null || value === undefined ? '' : String(value);
}
