import { checkWatchlist, watchlistQuotes } from './checkWatchlist';

/** The watchlists of a person who has just been let in. */
export const loadWatchlists = () => void checkWatchlist(watchlistQuotes());
