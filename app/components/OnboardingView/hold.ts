import type { RefObject } from 'react';
import type { ScrollView } from 'react-native';

/** Tells when a finger holds the list. Once the list follows the finger, the touch itself ends unseen. */
export const holdHandlers = (_list: RefObject<ScrollView | null>, hold: () => void, release: () => void) => ({
  onTouchStart: hold,
  onTouchEnd: release,
  onScrollBeginDrag: hold,
  onScrollEndDrag: release,
});
