import { DashboardActions, DashboardSelectors } from '#/features/discover/state/dashboardSlice';
import { priced } from '#/features/discover/state/movers';
import { useFollowedQuotes } from '#/features/discover/state/useFollowedQuotes';
import { useListQuotes } from '#/features/discover/state/useListQuotes';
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
  useFollowedQuotes(quotes);
  return (
    <StockDetailedSection label={topETFs}>
      <QuotedList
        quotes={quotes}
        isLoading={useAppSelector(DashboardSelectors.isLoadingTopETFs)}
        hasFailed={useAppSelector(DashboardSelectors.getFailed)?.etfs}
        title={topETFs}
      />
    </StockDetailedSection>
  );
}
