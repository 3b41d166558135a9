import { useLiveQuote } from '#/components/StockRecord/useLiveQuote';
import { asStreamed, type FetchedQuote } from '#/features/market/state/quotes';
import type { WebSocketStockInfo } from '#/features/market/state/streamQuote';

const nothing = {};

/** Gives each figure of a symbol as it was last published, else as the quote has it. */
export function useFigures(quote: FetchedQuote) {
  const live = useLiveQuote(quote.symbol ?? '', nothing) as Partial<WebSocketStockInfo>;
  const known = asStreamed(quote);
  return <Name extends keyof WebSocketStockInfo>(name: Name) => live[name] ?? known[name];
}
