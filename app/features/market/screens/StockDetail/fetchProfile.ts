import { InsightQuoteProfileSymbolModel } from '#/features/market/state/research';
import { SymbolActions } from '#/features/market/state/symbolSlice';
import { dispatch } from '#/services/store';

export const fetchProfile = (symbol: string) =>
  dispatch(SymbolActions.fetchInsightQuoteProfileSymbol(InsightQuoteProfileSymbolModel.getObject(symbol)));
