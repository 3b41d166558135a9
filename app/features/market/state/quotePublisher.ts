import { GlobalEvents } from '#/shell/events';
import { asStreamed, type FetchedQuote } from './quotes';

/**
 * The `publisher` of every call that answers with quotes. A row on the screen has a price of its own and hears of newer
 * ones only this way. What the stream has said while the answer was on its way is newer still, and stays.
 */
export function quotePublisher() {
  const before = GlobalEvents.getStockInfos();
  return (answer: readonly FetchedQuote[]) => {
    for (const quote of answer) {
      const { symbol = '' } = quote;
      if (GlobalEvents.getStockInfo(symbol) === before.get(symbol))
        GlobalEvents.setStockInfo(asStreamed(quote));
    }
  };
}
