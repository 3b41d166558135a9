interface Watchlist {
  getEntries?: readonly { getSymbol?: string }[];
}

/** The symbols of all lists for one question to the quote service: each once, in the order in which it is met. */
export function extractSymbolsFromWatchList(watchlists: readonly Watchlist[]): string {
  const symbols = watchlists.flatMap(({ getEntries = [] }) => getEntries.map(({ getSymbol }) => getSymbol));
  return [...new Set(symbols.filter(Boolean))].join(',');
}
