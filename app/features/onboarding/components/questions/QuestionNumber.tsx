import { InputType } from '#/features/onboarding/state/questionCodes';
import { StringConst } from '#/localization/texts';
import type { QuestionProps } from './questionProps';
import { TypedField } from './TypedField';

interface Limits {
  maxLength: number;
  isDecimal?: boolean;
  /** From 0 to 100. */
  isShare?: boolean;
}

const limits: Readonly<Record<string, Limits | undefined>> = {
  [InputType.Integer1And15Digits]: { maxLength: 15 },
  [InputType.Integer0To100Value]: { maxLength: 3, isShare: true },
  [InputType.Number]: { maxLength: 120, isDecimal: true },
  [InputType.Number0To99Value]: { maxLength: 2, isDecimal: true, isShare: true },
};

export function QuestionNumber({ apiError, ...props }: QuestionProps) {
  const { maxLength, isDecimal, isShare } = limits[props.question.ruleSetId ?? ''] ?? { maxLength: 120 };
  const number = Number(props.value);
  const isInRange = number >= 0 && number <= 100;
  return (
    <TypedField
      {...props}
      keyboardType={isDecimal ? 'decimal-pad' : 'number-pad'}
      maxLength={maxLength}
      apiError={isInRange || !isShare ? apiError : StringConst.YupError.integer0To100Value}
    />
  );
}
