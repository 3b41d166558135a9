import { DashboardActions, DashboardSelectors } from '#/features/discover/state/dashboardSlice';
import { fetchTopETFs } from '#/features/discover/state/discoverLoads';
import { priced } from '#/features/discover/state/movers';
import { useFollowedQuotes } from '#/features/discover/state/useFollowedQuotes';
import { areMissing, useListQuotes } from '#/features/discover/state/useListQuotes';
import { StringConst } from '#/localization/texts';
import { useAppDispatch, useAppSelector } from '#/services/store';
import { QuotedList } from './QuotedList';
import { StockDetailedSection } from './StockDetailedSection';

const { topETFs } = StringConst.DashboardV3;

export function TopETFSection() {
  const dispatch = useAppDispatch();
  const symbols = useAppSelector(DashboardSelectors.getTopETFsSymbols);
  const hasFailed = useAppSelector(DashboardSelectors.getFailed)?.etfs;
  const isLoading = useAppSelector(DashboardSelectors.isLoadingTopETFs);
  const found = useListQuotes(symbols, () => dispatch(DashboardActions.setTopEtfsLoader(false)));
  const quotes = priced(found.quotes);
  useFollowedQuotes(quotes);
  return (
    <StockDetailedSection label={topETFs}>
      <QuotedList
        quotes={quotes}
        isLoading={isLoading || found.isWaiting}
        isMissing={areMissing(symbols, quotes, hasFailed)}
        onRetry={() => fetchTopETFs()}
        title={topETFs}
      />
    </StockDetailedSection>
  );
}
