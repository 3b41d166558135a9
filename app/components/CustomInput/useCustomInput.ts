import { type RefObject, useState } from 'react';
import { Keyboard, type TextInput } from 'react-native';

interface Params {
  /** What the caller holds; the field takes it over whenever it changes. */
  text?: string;
  maxLength?: number;
  nextRef?: RefObject<TextInput | null>;
  isUpperCase: boolean;
  onChangeText?: (text: string) => void;
}

export function useCustomInput({ text: given, maxLength, nextRef, isUpperCase, onChangeText }: Params) {
  const [isFocused, setFocused] = useState(false);

  // The field holds its letters itself: an answer that comes late, as it does in a sheet, can't swallow any.
  const [text, setText] = useState(given ?? '');
  const [lastGiven, setLastGiven] = useState(given);
  if (given !== lastGiven) {
    setLastGiven(given);
    setText(given ?? '');
  }

  const moveFocus = () => {
    if (nextRef?.current) nextRef.current.focus();
    else Keyboard.dismiss();
  };

  return {
    text,
    isFocused,
    onFocus: () => setFocused(true),
    onBlur: () => setFocused(false),
    onSubmitEditing: moveFocus,
    onChangeText: (typed: string) => {
      const next = isUpperCase ? typed.toUpperCase() : typed;
      setText(next);
      onChangeText?.(next);
      if (next.trim().length === maxLength) moveFocus();
    },
  };
}
