import { useState } from 'react';
import type { ViewToken } from 'react-native';
import { scale, width } from '#/shell/theme';

/** Where a list of cards side by side comes to rest, and which card that is. */
export function usePaginatedScroll(pages: number) {
  const [activeIndex, setActiveIndex] = useState(0);
  // A list keeps the first listener that it is given.
  const [onViewableItemsChanged] = useState(() => ({ viewableItems }: { viewableItems: ViewToken[] }) => {
    if (viewableItems[0]) setActiveIndex(viewableItems[0].index ?? 0);
  });
  const snapToOffsets = Array.from({ length: pages }, (_, page) => page * 0.85 * width + scale(16));
  return { snapToOffsets, onViewableItemsChanged, activeIndex };
}
