import { useEffect, useState } from 'react';
import { AccessibilityInfo } from 'react-native';

/** Whether what lies behind a layer may show through it: the device can be told to reduce transparency. */
export function useCanBlur(): boolean {
  const [reduced, setReduced] = useState(false);
  useEffect(() => {
    AccessibilityInfo.isReduceTransparencyEnabled().then(setReduced);
    const subscription = AccessibilityInfo.addEventListener('reduceTransparencyChanged', setReduced);
    return () => subscription.remove();
  }, []);
  return !reduced;
}
