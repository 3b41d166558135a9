import { useEffect, useRef, useState } from 'react';
import { Keyboard } from 'react-native';
import type { Schema, ValidationError } from 'yup';
import { isDeepEqual } from '#/shell/deepEqual';
import { type FieldOrder, refsInOrder } from '#/shell/fieldOrder';
import { isPresentValue, validateFormOnPress, withChange } from '#/shell/values';

type Errors = Record<string, string | undefined>;

/** A request model whose empty form a screen starts from. */
interface FormModel<Values> {
  getObject(): Values;
}

/** The fields that a person can fill in: everything of a request but what it computes. */
export type FieldOf<Values> = Exclude<keyof Values & string, 'plainRequest' | `get${string}`>;

/** What the schema says, the first message of each field. An emptied field counts as not filled in. */
async function validate(schema: Schema, values: object): Promise<Errors> {
  const filledIn = Object.entries(values).filter(([, value]) => value !== '');
  try {
    await schema.validate(Object.fromEntries(filledIn), { abortEarly: false });
    return {};
  } catch (failure) {
    const { inner, path, message } = failure as ValidationError;
    if (!inner) throw failure;
    const found = inner.length > 0 ? inner : [{ path, message }];
    return Object.fromEntries(found.map((error) => [error.path ?? '', error.message]).reverse());
  }
}

/**
 * Keeps the values and errors of a form in the request that it will send. The schema is asked only on submit; another
 * value, typed or set, takes the field's error away. Without initial values the form starts from the empty request; it starts again when
 * they change in content.
 *
 * `order` names the fields as they stand on the screen, drop-downs as `choice('field')`: "Next" on the keyboard follows
 * it. A drop-down that isn't shown has no place in it. Spread `field(name)` into an input and it has all that it needs.
 */
export function useCustomForm<Values extends object>(
  Model: FormModel<Values>,
  schema: Schema,
  onSubmit: (values: Values) => void | Promise<void>,
  initialValues: Values = Model.getObject(),
  order: FieldOrder<FieldOf<Values>> = [],
) {
  const [start, setStart] = useState(initialValues);
  const [values, setValues] = useState(start);
  const [errors, setErrors] = useState<Errors>({});
  const [isSubmitting, setSubmitting] = useState(false);
  const isBusy = useRef(false);

  const held = useRef(values);
  useEffect(() => {
    held.current = values;
  }, [values]);
  const placed = () => ({
    order,
    refs: refsInOrder(order, (field) => !isPresentValue(held.current[field])),
  });
  const [fields, setFields] = useState(placed);
  if (!isDeepEqual(order, fields.order)) setFields(placed());

  const startFrom = (initial: Values) => {
    setStart(initial);
    setValues(initial);
    setErrors({});
  };
  if (!isDeepEqual(initialValues, start)) startFrom(initialValues);

  const setFieldError = (field: string, message?: string) =>
    setErrors((current) => ({ ...current, [field]: message }));
  const setFieldValue = <Field extends FieldOf<Values>>(field: Field, value: Values[Field]) => {
    setFieldError(field);
    setValues((current) => withChange(current, { [field]: value }));
  };

  const { isFormDisabled, errorFields: nested } = validateFormOnPress(errors);
  const errorFields = nested as { readonly [Field in FieldOf<Values>]?: string };
  const handleChange =
    <Field extends FieldOf<Values>>(field: Field) =>
    (value: Values[Field]) =>
      setFieldValue(field, value);

  return {
    values,
    errors,
    errorFields,
    /** All that an input needs to hold this field. */
    field: <Field extends FieldOf<Values>>(field: Field) => ({
      defaultValue: values[field],
      onChangeText: handleChange(field),
      error: errorFields[field],
      ...fields.refs.get(field),
    }),
    isFormDisabled,
    isSubmitting,
    dirty: !isDeepEqual(values, start),
    handleChange,
    setFieldValue,
    setFieldError,
    setErrors,
    resetForm: () => startFrom(start),
    /** Sends the form if the schema passes it. A second press while one is under way does nothing. */
    handleSubmit: async () => {
      if (isBusy.current) return;
      isBusy.current = true;
      // Behind it nobody sees what is wrong.
      Keyboard.dismiss();
      setSubmitting(true);
      try {
        const found = await validate(schema, values);
        setErrors(found);
        if (Object.keys(found).length === 0) await onSubmit(values);
      } finally {
        isBusy.current = false;
        setSubmitting(false);
      }
    },
  };
}
