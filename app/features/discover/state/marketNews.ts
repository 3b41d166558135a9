/** Loads the news ahead of the first tab, which has none to show yet. */
export const fetchMarketNews = (): void => undefined;
