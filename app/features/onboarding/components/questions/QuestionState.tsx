import { CustomDropDown } from '#/components/CustomDropDown/CustomDropDown';
import type { QuestionProps } from './questionProps';

/** No service names the states yet: nobody can choose one. */
export const QuestionState = ({ question, isHighlighted }: QuestionProps) => (
  <CustomDropDown
    label={question.label}
    isRequired
    pickerItems={[]}
    selectedItem=""
    onSelected={() => undefined}
    highlighted={isHighlighted}
  />
);
