import { useEffect, useRef } from 'react';

/** The value that the caller gave when it was last drawn. */
export function usePrevious<Value>(value: Value): Value | undefined {
  'use no memo';
  const previous = useRef<Value>(undefined);
  useEffect(() => {
    previous.current = value;
  });
  return previous.current;
}
