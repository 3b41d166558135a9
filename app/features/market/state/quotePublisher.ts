import { GlobalEvents } from '#/shell/events';
import { asStreamed, type FetchedQuote } from './quotes';

/**
 * To be made before a service is asked for the quotes of these symbols, with commas between, or of whatever it knows,
 * and called with what it answers. A row on the screen has a price of its own and hears of newer ones only this way.
 * What the stream has said while the answer was on its way is newer still, and stays.
 */
export function quotePublisher(symbols?: string) {
  const before =
    symbols === undefined
      ? GlobalEvents.getStockInfos()
      : new Map(symbols.split(',').map((symbol) => [symbol, GlobalEvents.getStockInfo(symbol)]));
  return (answer: readonly FetchedQuote[]) => {
    for (const quote of answer) {
      const { symbol = '' } = quote;
      if (GlobalEvents.getStockInfo(symbol) === before.get(symbol))
        GlobalEvents.setStockInfo(asStreamed(quote));
    }
  };
}
