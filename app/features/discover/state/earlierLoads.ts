import { dispatch } from '#/services/store';
import { DashboardActions } from './dashboardSlice';
import { exchanges, moreThan, orderBy } from './discoverLoads';
import {
  ETFScreener,
  IncludeExchange,
  LessThan,
  Paging,
  TopGainersLosersModel,
  TopMarketCapStocks,
  TopUnderValuedStocks,
} from './screenerRequests';

/** What the second home screen asks for: five of each list, shown with the prices that the screeners name. */

const paging = Paging.of({ limit: 5, offset: 0 });
const market_cap = moreThan(10_000);
const largestFirst = orderBy('market_cap', 'desc');

export const fetchTopUnderValuedStocks = (showLoader = true) =>
  dispatch(
    DashboardActions.fetchTopUnderValuedStocks(
      TopUnderValuedStocks.of({
        paging,
        pe_ratio: LessThan.of({ lessThan: 15 }),
        dividend_percent: moreThan(5),
        market_cap,
        showLoader,
      }),
    ),
  );

export const fetchTopMarketCapStocks = (showLoader = true) =>
  dispatch(
    DashboardActions.fetchTopMarketCapStocks(
      TopMarketCapStocks.of({
        paging,
        market_cap,
        exchange: IncludeExchange.of({ include: exchanges }),
        order: largestFirst,
        price: moreThan(10),
        showLoader,
      }),
    ),
  );

export async function fetchTopETFs(showLoader = true) {
  await dispatch(
    DashboardActions.fetchTopETFs(
      ETFScreener.of({ fundType: 'ETF', paging, market_cap, order: largestFirst, showLoader }),
    ),
  );
  // No quotes follow for which the list would have to wait.
  dispatch(DashboardActions.setTopEtfsLoader(false));
}

export async function fetchTopGainersLosers(showLoader = true, isGainer?: boolean) {
  await dispatch(
    DashboardActions.fetchTopGainersLosersStocks(
      TopGainersLosersModel.of({
        paging,
        order: orderBy('price_change_percent', isGainer ? 'desc' : 'asc'),
        exchange: exchanges,
        volume: moreThan(10),
        price: moreThan(10),
        showLoader,
        isGainer,
      }),
    ),
  );
  dispatch(DashboardActions.setGainersLoserLoader(false));
}
