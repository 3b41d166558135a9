import { useEffect, useRef } from 'react';
import type { CustomFlatListHandle } from '#/components/CustomFlatList/CustomFlatList';

/** Nothing is loaded: what the list shows is here already. */
export function useNotifications() {
  const flatListRef = useRef<CustomFlatListHandle>(null);
  useEffect(() => flatListRef.current?.clearLoadingState(), []);
  return { flatListRef };
}
