import { useEffect, useState } from 'react';
import { DashboardActions, DashboardSelectors } from '#/features/discover/state/dashboardSlice';
import { fetchTopGainersLosers, fetchTopTrending } from '#/features/discover/state/discoverLoads';
import { moversOf, priced } from '#/features/discover/state/movers';
import { areMissing, useListQuotes } from '#/features/discover/state/useListQuotes';
import { useFetchTesmoLogos } from '#/features/market/state/useFetchTesmoLogos';
import { useWebSocketSymbols } from '#/features/market/state/useWebSocketSymbols';
import { StringConst } from '#/localization/texts';
import { useAppDispatch, useAppSelector } from '#/services/store';
import { QuotedList, SHOWN } from './QuotedList';
import { StockDetailedSection } from './StockDetailedSection';

const { topStocks, topStocksGainers, topStocksLosers, topTrendingStocks } = StringConst.DashboardV3;
const { getTopGainerSymbols, getTopLoserSymbols, getTopTrendingStockSymbols } = DashboardSelectors;

/** The companies that most people know, and those that have moved most today. */
export function TopStockSection() {
  const dispatch = useAppDispatch();
  const [isGainers, setGainers] = useState(true);
  // The tab asks for its lists once it is drawn. Until then none is known to be empty.
  const [isUnasked, setUnasked] = useState(true);
  useEffect(() => setUnasked(false), []);
  const trending = useAppSelector(getTopTrendingStockSymbols);
  const known = useListQuotes(trending, () => dispatch(DashboardActions.setTopTrendingLoader(false)));
  const popular = priced(known.quotes);
  const isLoadingPopular = useAppSelector(DashboardSelectors.isLoadingTopTrendingStocks);
  const gainers = useAppSelector(getTopGainerSymbols);
  const losers = useAppSelector(getTopLoserSymbols);
  const [symbols, others] = isGainers ? [gainers, losers] : [losers, gainers];
  // Both sides have one flag for their loading: whichever was loaded, the quotes of the one that is shown end it.
  const endLoading = () => dispatch(DashboardActions.setGainersLoserLoader(false));
  const moved = useListQuotes(symbols, endLoading, others);
  const movers = moversOf(moved.quotes, isGainers);
  const side = isGainers ? 'gainers' : 'losers';
  const isComing = useAppSelector(DashboardSelectors.getRunning)[side];
  const isLoadingMovers = useAppSelector(DashboardSelectors.isLoadingTopGainersLosers);
  const failed = useAppSelector(DashboardSelectors.getFailed);
  const shown = [...popular.slice(0, SHOWN), ...movers.slice(0, SHOWN)].map(({ getSymbol }) => getSymbol);
  useWebSocketSymbols(shown);
  useFetchTesmoLogos(shown);

  return (
    <>
      <StockDetailedSection label={topTrendingStocks}>
        <QuotedList
          quotes={popular}
          isLoading={isUnasked || isLoadingPopular || known.isWaiting}
          isMissing={areMissing(trending, popular, failed?.trending)}
          onRetry={() => fetchTopTrending()}
          title={topTrendingStocks}
        />
      </StockDetailedSection>
      <StockDetailedSection
        label={topStocks}
        sides={{
          isGainers,
          onSelect: (isGainer) => {
            setGainers(isGainer);
            fetchTopGainersLosers(true, isGainer);
          },
        }}
      >
        <QuotedList
          quotes={movers}
          isLoading={
            isUnasked || moved.isWaiting || (isLoadingMovers && (symbols.length > 0 || Boolean(isComing)))
          }
          isMissing={areMissing(symbols, moved.quotes, failed?.[side])}
          onRetry={() => fetchTopGainersLosers(true, isGainers)}
          title={isGainers ? topStocksGainers : topStocksLosers}
        />
      </StockDetailedSection>
    </>
  );
}
