import { useState } from 'react';
import { useAppSelector } from '#/services/store';
import { checkWatchlist, watchlistQuotes } from './checkWatchlist';
import { WatchListSelector } from './watchlistSlice';

/** The watchlists and the quotes of what they hold. */
export function useWatchListEquity() {
  const [fetchWatchlistQuotes] = useState(watchlistQuotes);
  return {
    isLoading: useAppSelector(WatchListSelector.getWatchListSymbolsLoading),
    watchList: useAppSelector(WatchListSelector.getWatchList),
    watchListsEquity: useAppSelector(WatchListSelector.getWatchListsEquity),
    reload: () => checkWatchlist(fetchWatchlistQuotes),
  };
}
