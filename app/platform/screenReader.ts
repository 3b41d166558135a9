import { AccessibilityInfo } from 'react-native';

/** Tells whether a screen reader is on, and whenever that changes. */
export function watchScreenReader(tell: (isOn: boolean) => void) {
  AccessibilityInfo.isScreenReaderEnabled().then(tell);
  const changes = AccessibilityInfo.addEventListener('screenReaderChanged', tell);
  return () => changes.remove();
}
