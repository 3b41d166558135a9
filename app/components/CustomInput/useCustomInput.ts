import { useState } from 'react';
import { Keyboard, type TextInput } from 'react-native';
import { decimalSign } from '#/platform/locale';

interface Params {
  /** What the caller holds; the field shows nothing else. */
  value?: string;
  /** What the caller starts from; the field takes it over whenever it changes. */
  defaultValue?: string;
  maxLength?: number;
  nextRef?: { readonly current: TextInput | null };
  isUpperCase: boolean;
  isDecimal: boolean;
  onChangeText?: (text: string) => void;
}

export function useCustomInput(params: Params) {
  const { value, defaultValue, maxLength, nextRef, isUpperCase, isDecimal, onChangeText } = params;
  const [isFocused, setFocused] = useState(false);

  // The field holds its letters itself: an answer that comes late, as it does in a sheet, can't swallow any.
  const given = value ?? defaultValue;
  const [text, setText] = useState(given ?? '');
  const [lastGiven, setLastGiven] = useState(given);
  // Capitals are only how the letters look: exchanging them while someone types would move the cursor.
  const isHeld = (other = '') => other === (isUpperCase ? text.toUpperCase() : text);
  if (given !== lastGiven) {
    setLastGiven(given);
    if (!isHeld(given)) setText(given ?? '');
  }

  const moveFocus = () => {
    if (nextRef?.current) nextRef.current.focus();
    else Keyboard.dismiss();
  };

  return {
    text: value === undefined || isHeld(value) ? text : value,
    isFocused,
    onFocus: () => setFocused(true),
    onBlur: () => setFocused(false),
    onSubmitEditing: moveFocus,
    onChangeText: (entered: string) => {
      // Services take a point, which a keypad with a comma doesn't have.
      const typed = isDecimal && decimalSign() === ',' ? entered.replaceAll(',', '.') : entered;
      setText(typed);
      onChangeText?.(isUpperCase ? typed.toUpperCase() : typed);
      if (typed.trim().length === maxLength) moveFocus();
    },
  };
}
