import { CustomDropDown } from '#/components/CustomDropDown/CustomDropDown';
import type { OptionKey } from '#/components/CustomDropdownBottomSheet/optionReader';
import { FieldOperationType } from '#/features/onboarding/state/answerEntries';
import type { QuestionProps } from './questionProps';

interface SelectFieldProps<Option> extends QuestionProps {
  options: readonly Option[];
  labelKey: OptionKey<Option>;
  valueKey: OptionKey<Option>;
  isRequired?: boolean;
  onSelected: (option: Option) => void;
}

/** The drop-down field of a question. */
export function SelectField<Option>({
  question,
  value,
  type,
  onChange,
  apiError,
  showLabel = false,
  isHighlighted,
  disabled = false,
  options,
  isRequired = question.isRequired,
  labelKey,
  valueKey,
  onSelected,
}: SelectFieldProps<Option>) {
  const { label } = question;
  return (
    <CustomDropDown
      {...(showLabel ? { label } : { placeholder: label })}
      isRequired={isRequired}
      pickerItems={options}
      labelKey={labelKey}
      valueKey={valueKey}
      selectedItem={String(value)}
      onSelected={onSelected}
      showClear={type === FieldOperationType.SAVED && !disabled}
      onClear={() => onChange()}
      error={apiError}
      showErrorBottom
      highlighted={isHighlighted}
      disabled={disabled}
    />
  );
}
