import type { Ref } from 'react';
import type { TextInput } from 'react-native';
import type { AnswerValue, FieldOperationType } from '#/features/onboarding/state/answerEntries';
import type { QuestionInfo } from '#/features/onboarding/state/formRecord';

/** What the field of a question is given, whatever its kind. */
export interface QuestionProps {
  question: QuestionInfo;
  /** The empty text where nothing is answered. */
  value: AnswerValue;
  type: keyof typeof FieldOperationType;
  /** Takes a new answer; without one, the person has taken theirs back. */
  onChange: (answer?: AnswerValue) => void;
  apiError?: string;
  /** Puts the question above the field, not into it. */
  showLabel?: boolean;
  isHighlighted?: boolean;
  disabled?: boolean;
  /** Asks to be led to the next question, with the option that was chosen here. */
  onAdvance?: (optionId?: string) => void;
  /** The next key of the keyboard. */
  onSubmitEditing?: () => void;
  /** The field of a question that is typed. */
  ref?: Ref<TextInput>;
}
