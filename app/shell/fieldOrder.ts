import type { RefObject } from 'react';
import type { TextInput } from 'react-native';

/** A drop-down or another field without letters, in the order of a form. */
export interface Choice<Field> {
  choice: Field;
}
export const choice = <Field extends string>(field: Field): Choice<Field> => ({ choice: field });

export type FieldOrder<Field extends string> = readonly (Field | Choice<Field>)[];

interface FieldRefs {
  ref: RefObject<TextInput | null>;
  /** The field that "Next" leads to, asked for when it is pressed. Without one, the keyboard closes. */
  nextRef?: { readonly current: TextInput | null };
}

/**
 * The references of a form's fields. A closed field has none, as `CustomInput` sees to, and is passed over; a choice
 * that is still to be made is not.
 */
export function refsInOrder<Field extends string>(
  order: FieldOrder<Field>,
  isEmpty: (field: Field) => boolean,
): ReadonlyMap<Field, FieldRefs> {
  const inputs = new Map<Field, RefObject<TextInput | null>>();
  for (const entry of order) if (typeof entry === 'string') inputs.set(entry, { current: null });

  const inputAfter = (place: number) => {
    for (const entry of order.slice(place + 1)) {
      if (typeof entry === 'string') {
        const input = inputs.get(entry)?.current;
        if (input) return input;
      } else if (isEmpty(entry.choice)) return null;
    }
    return null;
  };

  return new Map(
    order.flatMap((entry, place) => {
      const ref = typeof entry === 'string' && inputs.get(entry);
      if (!ref) return [];
      const isLast = place === order.length - 1;
      const next = {
        get current() {
          return inputAfter(place);
        },
      };
      return [[entry as Field, { ref, nextRef: isLast ? undefined : next }] as const];
    }),
  );
}
