import { type Ref, useEffect, useEffectEvent, useImperativeHandle, useRef, useState } from 'react';

export interface OTPViewHandle {
  /** Counts down from the start again. */
  startTimer(): void;
  clearOTP(): void;
}

const SECONDS = 60;

/** Tells when another code may be asked for. */
export function useOtp(isRunning: boolean, onClear: () => void, ref?: Ref<OTPViewHandle>) {
  const [timerCount, setTimerCount] = useState(SECONDS);
  const timer = useRef<ReturnType<typeof setInterval>>(undefined);

  const stop = () => clearInterval(timer.current);
  const start = () => {
    stop();
    setTimerCount(SECONDS);
    // Timers rest while the app does, as when somebody reads their mail: only the clock tells how much is left.
    const end = Date.now() + SECONDS * 1000;
    timer.current = setInterval(() => setTimerCount(Math.max(Math.ceil((end - Date.now()) / 1000), 0)), 1000);
  };

  const startNow = useEffectEvent(start);
  useEffect(() => {
    if (isRunning) startNow();
    return () => clearInterval(timer.current);
  }, [isRunning]);
  useEffect(() => {
    if (timerCount === 0) clearInterval(timer.current);
  }, [timerCount]);
  useImperativeHandle(ref, () => ({ startTimer: start, clearOTP: onClear }));

  return { timerCount, enableResend: timerCount === 0 };
}
