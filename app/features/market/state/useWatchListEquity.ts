import { useState } from 'react';
import { useAppSelector } from '#/services/store';
import { checkWatchlist, watchlistQuotes } from './checkWatchlist';
import { StockRecordData } from './quotes';
import { WatchListSelector } from './watchlistSlice';
import type { WatchListResponse } from './watchlists';

/** The quotes of what a list holds, and the bare symbols whose quotes haven't come. */
export function rowsOf(list: WatchListResponse | undefined, quotes: readonly StockRecordData[]) {
  const missing = new Set(list?.getEntries.map(({ getSymbol }) => getSymbol));
  const known = quotes.filter(({ getSymbol }) => missing.delete(getSymbol));
  return [...known, ...[...missing].filter(Boolean).map((symbol) => StockRecordData.of({ symbol }))];
}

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
