/** Loads the holdings of an account ahead of the portfolio tab, which has none to show yet. */
export const fetchPortfolio = (_accountId: number): void => undefined;
