import { CustomRadioButtonGroup } from '#/components/CustomRadioButtonGroup/CustomRadioButtonGroup';
import { FieldOperationType } from '#/features/onboarding/state/answerEntries';
import { markedLabel } from './markedLabel';
import type { QuestionProps } from './questionProps';

interface QuestionRadioProps extends QuestionProps {
  /** Leaves only the chosen option pressable. */
  disabledOption?: boolean;
}

/** Lets the person see their choice before they are led on. */
const SEEN = 150;

export function QuestionRadio({
  question,
  value,
  type,
  onChange,
  apiError,
  isHighlighted,
  disabled = false,
  disabledOption = false,
  onAdvance,
}: QuestionRadioProps) {
  const choose = (optionId: string) => {
    if (disabled) return;
    onChange(optionId);
    setTimeout(() => requestAnimationFrame(() => onAdvance?.()), SEEN);
  };
  return (
    <CustomRadioButtonGroup
      horizontal
      label={markedLabel(question)}
      options={question.questionOptions.map((option) => ({ id: option.optionId, name: option.label }))}
      value={String(value)}
      onChange={choose}
      showClear={type === FieldOperationType.SAVED && !disabled}
      onClear={() => onChange()}
      disabledOption={disabled || disabledOption}
      highlighted={isHighlighted}
      error={apiError}
    />
  );
}
