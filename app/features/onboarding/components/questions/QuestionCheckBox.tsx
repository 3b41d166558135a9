import { CustomRadioButton } from '#/components/CustomRadioButton/CustomRadioButton';
import { QuestionError } from './QuestionError';
import type { QuestionProps } from './questionProps';

/** How a box that was left empty is read back. */
const unticked = ['', '0', 'false'];

export const QuestionCheckBox = ({ question, value, onChange, apiError, disabled }: QuestionProps) => (
  <>
    <CustomRadioButton
      isCheckBox
      isChecked={!unticked.includes(String(value))}
      onChange={onChange}
      label={question.isRequired ? `${question.label} *` : question.label}
      disabled={disabled}
    />
    <QuestionError text={apiError} />
  </>
);
