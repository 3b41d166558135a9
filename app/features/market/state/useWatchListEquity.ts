import { useState } from 'react';
import { useAppSelector } from '#/services/store';
import { checkWatchlist, watchlistQuotes } from './checkWatchlist';
import { WatchListSelector } from './watchlistSlice';

/** The watchlists and the quotes of what they hold. */
export function useWatchListEquity() {
  const [fetchWatchlistQuotes] = useState(watchlistQuotes);
  const symbols = useAppSelector(WatchListSelector.getWatchListSymbols);
  const watchListsEquity = useAppSelector(WatchListSelector.getWatchListsEquity);
  return {
    isLoading: useAppSelector(WatchListSelector.getWatchListSymbolsLoading),
    watchList: useAppSelector(WatchListSelector.getWatchList),
    watchListsEquity,
    reload: () => checkWatchlist(fetchWatchlistQuotes),
    /** Only the quotes, and without a word unless there are none yet. */
    renewQuotes: () => fetchWatchlistQuotes(symbols, !watchListsEquity.length),
  };
}
