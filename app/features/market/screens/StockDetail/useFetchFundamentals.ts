import { useEffect } from 'react';
import { FundamentalsModel } from '#/features/market/state/research';
import { SymbolActions } from '#/features/market/state/symbolSlice';
import { dispatch } from '#/services/store';

export type FundamentalPeriod = 'annual' | 'quarterly';

export const fetchFundamentals = (symbol: string, period: FundamentalPeriod) =>
  dispatch(SymbolActions.fetchInsightFundamentals(FundamentalsModel.getObject(symbol, period)));

/** Loads the statements of a company, anew for another one. */
export function useFetchFundamentals(symbol: string, period: FundamentalPeriod) {
  useEffect(() => {
    if (symbol) fetchFundamentals(symbol, period);
  }, [symbol, period]);
}
