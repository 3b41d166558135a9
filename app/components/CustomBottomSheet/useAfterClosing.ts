import { useRef } from 'react';

/** Keeps what is to happen once a sheet has gone: another sheet, or another screen, would come into its way. */
export function useAfterClosing() {
  const waiting = useRef<() => void>(undefined);
  return {
    afterClosing: (task: () => void) => {
      waiting.current = task;
    },
    /** For the sheet's `onClose`. */
    runWaiting: () => {
      const task = waiting.current;
      waiting.current = undefined;
      task?.();
    },
  };
}
