import { type RefObject, useRef } from 'react';
import { Keyboard, type ScrollView, type TextInput, type View } from 'react-native';
import type { QuestionInfo } from '#/features/onboarding/state/formRecord';
import { QuestionType } from '#/features/onboarding/state/questionCodes';
import { kindOf } from '#/features/onboarding/state/questionRules';
import { scrollIntoView } from '#/shell/scrollIntoView';

const typed: readonly (string | undefined)[] = [
  QuestionType.Text,
  QuestionType.Email,
  QuestionType.Number,
  QuestionType.Phone,
  QuestionType.Ssn,
  QuestionType.Textarea,
  QuestionType.SignImage,
];

/** The layout settles, and the keyboard makes room, before anything is scrolled. */
const SETTLING = 50;
export const CLOSING_KEYBOARD = 180;

/** Leads the person to a question: the cursor into a field that is typed, the eye to any other. */
export function useFieldFocus(scrollRef?: RefObject<ScrollView | null>) {
  const inputs = useRef(new Map<string, TextInput>());
  const frames = useRef(new Map<string, View>());

  const keep =
    <Kept>(table: RefObject<Map<string, Kept>>, id: string) =>
    (part: Kept | null) => {
      if (part) table.current.set(id, part);
      else table.current.delete(id);
    };

  const scrollField = (id: string) => {
    setTimeout(() => {
      const frame = frames.current.get(id);
      if (frame && scrollRef?.current) scrollIntoView(scrollRef.current, frame);
    }, SETTLING);
  };

  const leave = (id: string) => {
    inputs.current.get(id)?.blur();
    Keyboard.dismiss();
  };

  return {
    inputRef: (id: string) => keep(inputs, id),
    frameRef: (id: string) => keep(frames, id),
    scrollField,
    focusField: (question: QuestionInfo, left = '') => {
      const { queId = '' } = question;
      if (typed.includes(kindOf(question))) {
        inputs.current.get(queId)?.focus();
        return;
      }
      leave(left);
      setTimeout(() => scrollField(queId), CLOSING_KEYBOARD);
    },
    /** Nothing is left to answer. */
    rest: (id: string) => {
      leave(id);
      setTimeout(() => scrollField(id), CLOSING_KEYBOARD);
    },
  };
}
