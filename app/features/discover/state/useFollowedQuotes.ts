import type { SymbolCboeDetailsResponse } from '#/features/market/state/quotes';
import { useFetchTesmoLogos } from '#/features/market/state/useFetchTesmoLogos';
import { useWebSocketSymbols } from '#/features/market/state/useWebSocketSymbols';

/** Keeps the prices of a list moving and asks for its logos, as long as the screen is looked at. */
export function useFollowedQuotes(quotes: readonly SymbolCboeDetailsResponse[]) {
  const symbols = quotes.map(({ getSymbol }) => getSymbol);
  useWebSocketSymbols(symbols);
  useFetchTesmoLogos(symbols);
}
