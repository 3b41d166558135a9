import type { QuestionProps } from './questionProps';
import { SelectField } from './SelectField';

export const QuestionSelect = (props: QuestionProps) => (
  <SelectField
    {...props}
    options={props.question.questionOptions.filter(({ systemIdentifier }) => systemIdentifier !== 'xml')}
    labelKey="label"
    valueKey="optionId"
    onSelected={({ optionId }) => {
      props.onChange(optionId);
      props.onAdvance?.(optionId);
    }}
  />
);
