import { dispatch } from '#/services/store';
import { navigateWithPush } from '#/shell/navigation';
import { AppRoute } from '#/shell/routes';
import { SymbolActions } from './symbolSlice';

/** Opens the page of a symbol; the record that a list holds of it goes along. */
export const clearNavigateToStockDetails = (record: object) =>
  navigateWithPush(AppRoute.STOCK_DETAIL, record);

/** Forgets the symbol whose page is left, so that the next page starts without its price, profile and chart. */
export function preNavigateToStockDetailsScreen() {
  dispatch(SymbolActions.resetSymbolDetails());
  dispatch(SymbolActions.resetSymbolCboeDetails());
  dispatch(SymbolActions.resetInsightQuoteSymbolDetails());
  dispatch(SymbolActions.resetSymbolHistory());
}
