import { useRef, useState } from 'react';
import type { AnyObject, ObjectSchema, ValidationError } from 'yup';
import { errorFieldsOf } from '#/shell/values';

type Errors = Record<string, string | undefined>;

/** A request model whose empty form a screen starts from. */
interface FormModel<Values> {
  getObject(): Values;
}

/** The fields that a person can fill in: everything of a request but what it computes. */
export type FieldOf<Values> = Exclude<keyof Values & string, 'plainRequest' | `get${string}`>;

/** A copy that is still the same kind of request. */
const withChange = <Values extends object>(values: Values, change: Partial<Values>): Values =>
  Object.assign(Object.create(Object.getPrototypeOf(values)), values, change);

/** The first message of each field. */
function errorsOf(failure: ValidationError): Errors {
  const errors: Errors = {};
  for (const { path, message } of failure.inner.length ? failure.inner : [failure])
    if (path && !(path in errors)) errors[path] = message;
  return errors;
}

/**
 * Keeps the values and errors of a form in the request that it will send. The schema is asked only on submit; typing
 * takes the field's error away. Without initial values the form starts from the empty request; it starts again when
 * they change in content.
 */
export function useCustomForm<Values extends object>(
  Model: FormModel<Values>,
  schema: ObjectSchema<AnyObject> | { validate(values: unknown, options: object): Promise<unknown> },
  onSubmit: (values: Values) => void | Promise<void>,
  initialValues?: Values,
) {
  const [start, setStart] = useState<Values>(() => initialValues ?? Model.getObject());
  const [values, setValues] = useState(start);
  const [errors, setErrors] = useState<Errors>({});
  const [isSubmitting, setSubmitting] = useState(false);
  const isBusy = useRef(false);

  if (initialValues && JSON.stringify(initialValues) !== JSON.stringify(start)) {
    setStart(initialValues);
    setValues(initialValues);
    setErrors({});
  }

  const setFieldError = (field: string, message?: string) =>
    setErrors(({ [field]: _, ...others }) => (message ? { ...others, [field]: message } : others));
  const setFieldValue = <Field extends FieldOf<Values>>(field: Field, value: Values[Field]) =>
    setValues((current) => withChange(current, { [field]: value } as unknown as Partial<Values>));

  return {
    values,
    errors,
    errorFields: errorFieldsOf(errors) as Readonly<Record<string, string | undefined>>,
    /** A submit button is never disabled for what the form says. */
    isFormDisabled: false,
    isSubmitting,
    dirty: JSON.stringify(values) !== JSON.stringify(start),
    handleChange:
      <Field extends FieldOf<Values>>(field: Field) =>
      (value: Values[Field]) => {
        setFieldError(field);
        setFieldValue(field, value);
      },
    setFieldValue,
    setFieldError,
    setErrors,
    resetForm: () => {
      setValues(start);
      setErrors({});
    },
    /** Sends the form if the schema passes it. A second press while one is under way does nothing. */
    handleSubmit: async () => {
      if (isBusy.current) return;
      isBusy.current = true;
      setSubmitting(true);
      try {
        await schema.validate(values, { abortEarly: false });
        setErrors({});
        await onSubmit(values);
      } catch (failure) {
        if ((failure as Error | undefined)?.name !== 'ValidationError') throw failure;
        setErrors(errorsOf(failure as ValidationError));
      } finally {
        isBusy.current = false;
        setSubmitting(false);
      }
    },
  };
}
