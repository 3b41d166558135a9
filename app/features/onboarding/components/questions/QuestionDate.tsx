import dayjs from 'dayjs';
import { useState } from 'react';
import { CustomDatePicker } from '#/components/CustomDatePicker/CustomDatePicker';
import { FieldOperationType } from '#/features/onboarding/state/answerEntries';
import { InputType } from '#/features/onboarding/state/questionCodes';
import { API_DATE_PARAM_FORMAT } from '#/localization/dates';
import type { QuestionProps } from './questionProps';

/** Ages are counted to two days after the birthday. */
const yearsAgo = (years: number) => dayjs().subtract(years, 'year').add(2, 'day').toDate();

function selectableDates(ruleSetId?: string) {
  switch (ruleSetId) {
    case InputType.Dob0To18Years:
      return { minDate: yearsAgo(18), maxDate: new Date() };
    case InputType.Dob0To21Years:
      return { minDate: yearsAgo(21), maxDate: new Date() };
    case InputType.Dob0To100Years:
      return { minDate: yearsAgo(100), maxDate: new Date() };
    case InputType.Dob18To100Years:
      return { minDate: yearsAgo(100), maxDate: yearsAgo(18) };
    default:
      return {};
  }
}

export function QuestionDate({ question, value, type, onChange, onAdvance, ...props }: QuestionProps) {
  const [dates] = useState(() => selectableDates(question.ruleSetId));
  return (
    <CustomDatePicker
      {...dates}
      placeholder={question.label}
      value={String(value)}
      displayFormat={API_DATE_PARAM_FORMAT}
      onChange={(date) => {
        onChange(date);
        onAdvance?.();
      }}
      iconPosition="right"
      showClear={type === FieldOperationType.SAVED && !props.disabled}
      onClear={() => onChange()}
      error={props.apiError}
      highlighted={props.isHighlighted}
      disabled={props.disabled}
    />
  );
}
