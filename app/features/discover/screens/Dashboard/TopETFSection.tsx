import { DashboardActions, DashboardSelectors } from '#/features/discover/state/dashboardSlice';
import { priced } from '#/features/discover/state/movers';
import { useListQuotes } from '#/features/discover/state/useListQuotes';
import { useFetchTesmoLogos } from '#/features/market/state/useFetchTesmoLogos';
import { useWebSocketSymbols } from '#/features/market/state/useWebSocketSymbols';
import { StringConst } from '#/localization/texts';
import { useAppDispatch, useAppSelector } from '#/services/store';
import { QuotedList } from './QuotedList';
import { StockDetailedSection } from './StockDetailedSection';

const { topETFs } = StringConst.DashboardV3;

export function TopETFSection() {
  const dispatch = useAppDispatch();
  const quotes = priced(
    useListQuotes(useAppSelector(DashboardSelectors.getTopETFsSymbols), () =>
      dispatch(DashboardActions.setTopEtfsLoader(false)),
    ),
  );
  const symbols = quotes.map(({ getSymbol }) => getSymbol);
  useWebSocketSymbols(symbols);
  useFetchTesmoLogos(symbols);
  return (
    <StockDetailedSection label={topETFs}>
      <QuotedList
        quotes={quotes}
        isLoading={useAppSelector(DashboardSelectors.isLoadingTopETFs)}
        title={topETFs}
      />
    </StockDetailedSection>
  );
}
