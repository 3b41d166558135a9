import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { AppState, type AppStateStatus } from 'react-native';
import { platform } from '#/platform/device';

interface Listeners {
  onChange?: (state: AppStateStatus) => void;
  onForeground?: () => void;
  onBackground?: () => void;
}

/** Follows the app to the back and to the front again. An Android phone counts its start as a return to the front. */
export function useAppState({ onChange, onForeground, onBackground }: Listeners = {}) {
  const [state, setState] = useState(AppState.currentState);
  // Two changes can come before the first is drawn.
  const latest = useRef(state);
  const change = useEffectEvent((next: AppStateStatus) => {
    const previous = latest.current;
    if (next === previous) return;
    latest.current = next;
    if (next === 'active') onForeground?.();
    else if (previous === 'active') onBackground?.();
    setState(next);
    onChange?.(next);
  });
  const start = useEffectEvent(() => {
    if (platform === 'android') onForeground?.();
  });
  useEffect(() => {
    start();
    const subscription = AppState.addEventListener('change', change);
    // The state may have changed since the first drawing.
    change(AppState.currentState);
    return () => subscription.remove();
  }, []);
  return state;
}
