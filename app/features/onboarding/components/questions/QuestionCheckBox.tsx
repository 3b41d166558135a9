import { CustomRadioButton } from '#/components/CustomRadioButton/CustomRadioButton';
import { markedLabel } from './markedLabel';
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
      label={markedLabel(question)}
      disabled={disabled}
    />
    <QuestionError text={apiError} />
  </>
);
