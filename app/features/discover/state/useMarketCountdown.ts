import { useEffect, useState } from 'react';
import { getMarketCountdown } from './marketCalendar';

/** The market's clock, anew every second: it belongs into the smallest component that shows it. */
export function useMarketCountdown(hasExtendedHours = true) {
  const [countdown, setCountdown] = useState(() => getMarketCountdown(hasExtendedHours));
  useEffect(() => {
    const tick = () => setCountdown(getMarketCountdown(hasExtendedHours));
    tick();
    const timer = setInterval(tick, 1000);
    return () => clearInterval(timer);
  }, [hasExtendedHours]);
  return countdown;
}
