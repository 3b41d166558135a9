import type { QuestionProps } from './questionProps';
import { TypedField } from './TypedField';

/** A number that nobody may read over the person's shoulder. */
export const QuestionSSN = (props: QuestionProps) => <TypedField {...props} secureTextEntry showClear />;
