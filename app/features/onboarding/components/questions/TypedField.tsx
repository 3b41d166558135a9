import { CustomInput, type CustomInputProps } from '#/components/CustomInput/CustomInput';
import { FieldOperationType } from '#/features/onboarding/state/answerEntries';
import type { QuestionProps } from './questionProps';

type TypedFieldProps = QuestionProps & Omit<CustomInputProps, keyof QuestionProps>;

/** The text field of a question. */
export function TypedField({
  question,
  value,
  type,
  onChange,
  apiError,
  showLabel = false,
  isHighlighted,
  onAdvance,
  ...props
}: TypedFieldProps) {
  const { label, isRequired } = question;
  return (
    <CustomInput
      {...(showLabel ? { label } : { placeholder: label })}
      isRequired={isRequired}
      // Names and numbers go out as they were typed.
      autoCorrect={false}
      defaultValue={String(value)}
      onChangeText={onChange}
      showClear={type === FieldOperationType.SAVED && !props.disabled}
      onClear={() => onChange()}
      error={apiError}
      highlighted={isHighlighted}
      {...props}
    />
  );
}
