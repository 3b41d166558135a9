import { useEffect, useState } from 'react';
import { isDeepEqual } from '#/shell/deepEqual';

/** The function as it was when its inputs, plain values, last changed in content. */
export function useDeepCompareCallback<Callback>(callback: Callback, inputs: readonly unknown[]): Callback {
  const [kept, setKept] = useState({ callback, inputs });
  if (isDeepEqual(kept.inputs, inputs)) return kept.callback;
  setKept({ callback, inputs });
  return callback;
}

/** Runs the effect at first, and whenever its inputs have changed in content. */
export function useDeepCompareEffect(effect: () => undefined | (() => void), inputs: readonly unknown[]) {
  const run = useDeepCompareCallback(effect, inputs);
  useEffect(run, [run]);
}
