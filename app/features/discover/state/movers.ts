import type { SymbolCboeDetailsResponse } from '#/features/market/state/quotes';

type Quotes = readonly SymbolCboeDetailsResponse[];

/** Without a price there is nothing to show of a company. */
export const priced = (quotes: Quotes) => quotes.filter(({ lastPrice }) => lastPrice);

/** Those that have really gained, or lost, the most first. */
export function moversOf(quotes: Quotes, isGainers: boolean) {
  const sign = isGainers ? 1 : -1;
  return priced(quotes)
    .filter(({ getChange, getChangePercent }) => getChange * sign > 0 && getChangePercent * sign > 0)
    .sort((one, other) => (other.getChangePercent - one.getChangePercent) * sign);
}
