import { useEffect } from 'react';
import { SymbolCboeDetailsModel } from '#/features/market/state/quoteRequests';
import { isQuoteOf } from '#/features/market/state/quotes';
import { preNavigateToStockDetailsScreen } from '#/features/market/state/stockDetail';
import { SymbolActions, SymbolSelector } from '#/features/market/state/symbolSlice';
import { useFetchTesmoLogos } from '#/features/market/state/useFetchTesmoLogos';
import { useLookAgain } from '#/features/market/state/useLookAgain';
import { useWebSocketSymbols } from '#/features/market/state/useWebSocketSymbols';
import { useAppDispatch, useAppSelector } from '#/services/store';
import { useRouteParams } from '#/shell/navigation';
import { AppRoute } from '#/shell/routes';

/** The symbol of the page and its quote. */
export function useStockDetail() {
  const dispatch = useAppDispatch();
  const opened = useRouteParams(AppRoute.STOCK_DETAIL);
  const { symbol = '' } = opened;
  useWebSocketSymbols(symbol);
  useFetchTesmoLogos([symbol]);
  useLookAgain(
    () =>
      void dispatch(SymbolActions.fetchSymbolCboeDetails(SymbolCboeDetailsModel.getObject(symbol, false))),
    { atFirst: true },
  );
  useEffect(() => preNavigateToStockDetailsScreen, []);

  // What the list knew of the symbol serves until its quote is here, and if none comes. The store may hold that of
  // another page, which lies above this one.
  const loaded = useAppSelector(SymbolSelector.getSymbolCboeDetails);
  return { symbol, quote: isQuoteOf(symbol, loaded) ? loaded : opened };
}
