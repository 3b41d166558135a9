import { useEffect, useEffectEvent } from 'react';

/** Runs the newest action once, `delay` milliseconds after the delay was set; without a delay never. */
export function useTimeout(action: () => void, delay?: number | null) {
  const run = useEffectEvent(action);
  useEffect(() => {
    if (delay === undefined || delay === null) return;
    const timer = setTimeout(() => run(), delay);
    return () => clearTimeout(timer);
  }, [delay]);
}
