/** The watchlists join here. */
export const loadWatchlists = () => undefined;
