import { type Ref, useImperativeHandle, useState } from 'react';
import { COMMON_VALUE } from '#/shell/constants';

/** By which the screen that owns the list tells it how its loads go. */
export interface CustomFlatListHandle {
  /** A load has ended and brought that many items. */
  resetLoadingState(count: number): void;
  /** A load has ended, and there are no further pages. */
  clearLoadingState(): void;
}

interface Params {
  ref?: Ref<CustomFlatListHandle>;
  isEmpty: boolean;
  /** Items of a full page; nothing when the list has one page only. */
  pageSize?: number;
  onRefresh?: (page: number) => void;
  onLoadMore?: (page: number) => void;
}

/** The counter moves when a page is asked for and again when a load ends; equal to `end`, it stands on the last page. */
const untouched = { page: -1, end: -2 };
const quiet = { isFirstLoad: false, isLoadingMore: false, isRefreshing: false };

export function useCustomFlatList({ ref, isEmpty, pageSize, onRefresh, onLoadMore }: Params) {
  const [state, setState] = useState({ ...untouched, ...quiet, isFirstLoad: true });
  const { page, end, isFirstLoad, isLoadingMore, isRefreshing } = state;

  useImperativeHandle(ref, () => ({
    resetLoadingState: (count) =>
      setState((last) => {
        const next = last.page + 1;
        const isLast = pageSize === undefined || count < pageSize;
        return { ...quiet, page: next, end: isLast ? next : last.end + 1 };
      }),
    clearLoadingState: () => setState({ ...quiet, page: 0, end: 0 }),
  }));

  return {
    isPlaceholderShown: page === -1 && (isEmpty || isFirstLoad),
    isLoadingMore,
    isRefreshing,
    refresh: () => {
      setState((last) => ({ ...last, ...untouched, isRefreshing: true }));
      onRefresh?.(page);
    },
    loadMore: () => {
      if (isEmpty || page === -1 || page === end) return;
      setState((last) => ({ ...last, page: last.page + 1, isLoadingMore: true }));
      onLoadMore?.(page);
    },
  };
}

export const DEFAULT_PAGE_SIZE = COMMON_VALUE.defaultPageSize;
