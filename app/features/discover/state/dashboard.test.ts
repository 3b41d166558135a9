import { store } from '#/root/store';
import { reset, resetAuth } from '#/services/store';
import { stubTransport } from '../../../../tests/transport';
import { DashboardActions, DashboardSelectors } from './dashboardSlice';
import {
  fetchDayLists,
  fetchMarketNews,
  fetchTopETFs,
  fetchTopGainersLosers,
  fetchTopTrending,
  selectCurrentIndustry,
} from './discoverLoads';
import { getSectorOptions, StockScreenerSectors } from './sectors';

jest.mock('#/shell/navigation', () => ({ navigateWithReset: jest.fn() }));

const ask = <Result>(selector: (state: ReturnType<typeof store.getState>) => Result) =>
  selector(store.getState());
const rows = (...symbols: string[]) => ({
  status: 200,
  body: { data: symbols.map((symbol) => ({ symbol })), total_records: symbols.length },
});

beforeEach(() => store.dispatch(resetAuth()));

test('gainers and losers come side by side through one call, and neither drops the other', async () => {
  const replies: ((symbol: string) => void)[] = [];
  const calls = stubTransport(
    () => new Promise((resolve) => replies.push((symbol) => resolve(rows(symbol)))),
  );
  const gainers = fetchTopGainersLosers(true, true);
  const losers = fetchTopGainersLosers(false, false);
  await new Promise(setImmediate);
  replies[1]?.('DOWN');
  replies[0]?.('UP');
  await Promise.all([gainers, losers]);
  expect([ask(DashboardSelectors.getTopGainerSymbols), ask(DashboardSelectors.getTopLoserSymbols)]).toEqual([
    ['UP'],
    ['DOWN'],
  ]);
  expect(calls.map(({ body }) => body)).toEqual([
    {
      paging: { limit: 30, offset: 0 },
      order: { direction: 'desc', field: 'price_change_percent' },
      exchange: ['NYSE', 'NAS', 'ASE'],
      volume: { more_than: 15_000 },
      price: { more_than: 10 },
      showLoader: true,
      isGainer: true,
    },
    expect.objectContaining({ order: { direction: 'asc', field: 'price_change_percent' }, isGainer: false }),
  ]);
});

test('a list counts as loading until its quotes have come, unless there is nothing to quote', async () => {
  let reply: object = rows('AAPL');
  const calls = stubTransport(() => reply as ReturnType<typeof rows>);
  await fetchTopTrending();
  expect(ask(DashboardSelectors.isLoadingTopTrendingStocks)).toBe(true);
  reply = rows();
  await fetchTopTrending();
  expect(ask(DashboardSelectors.isLoadingTopTrendingStocks)).toBe(false);

  reply = { status: 200, body: { details: [{ symbol: 'SPY' }], count: 1 } };
  await fetchTopETFs();
  expect(calls.at(-1)?.body).toEqual({
    fund_type: 'ETF',
    paging: { limit: 30, offset: 0 },
    market_cap: { more_than: 10_000 },
    order: { direction: 'asc', field: 'market_cap' },
  });
  reply = { status: 500 };
  await fetchTopETFs();
  expect(ask(DashboardSelectors.isLoadingTopETFs)).toBe(false);
  expect(ask(DashboardSelectors.getTopETFsSymbols)).toEqual(['SPY']);
});

test('the lists of a day are loaded once for each of its sessions, and those that failed at every look', async () => {
  const clock = jest.spyOn(Date, 'now').mockReturnValue(Date.parse('2026-12-22T20:00:00Z'));
  let broken = '';
  const calls = stubTransport(({ path }) => {
    if (broken && path.includes(broken)) return { status: 500 };
    if (path.includes('articles')) return { status: 200, body: [{ title: 'Markets rise' }] };
    if (path.includes('industryRanking')) return { status: 200, body: [] };
    if (path.includes('heatMap/symbols')) return { status: 200, body: [{ symbol: 'JPM' }] };
    if (path.includes('funds')) return { status: 200, body: { details: [{ symbol: 'SPY' }], count: 1 } };
    return rows('AAPL');
  });
  const names = {
    'heatMap/symbols': 'companies',
    screener: 'funds',
    articles: 'news',
    breakdown: 'sectors',
    Ranking: 'industries',
  };
  const asked = async (options?: { isFirst: boolean }) => {
    fetchDayLists(options);
    await new Promise((resolve) => setTimeout(resolve, 20));
    return calls
      .splice(0)
      .map(({ path, body }) => {
        if (path.endsWith('/top')) return (body as { isGainer: boolean }).isGainer ? 'gainers' : 'losers';
        if (path.endsWith('stock-screener')) return 'popular';
        return Object.entries(names).find(([piece]) => path.includes(piece))?.[1] ?? path;
      })
      .sort();
  };
  const tab = ['funds', 'gainers', 'industries', 'popular', 'sectors'];
  expect(await asked({ isFirst: true })).toEqual(tab);
  expect(await asked()).toEqual([]);
  await fetchMarketNews();
  await fetchTopGainersLosers(true, false);
  await selectCurrentIndustry('10');
  calls.splice(0);

  clock.mockReturnValue(Date.parse('2026-12-22T21:30:00Z'));
  broken = '/top';
  const all = ['companies', 'funds', 'gainers', 'industries', 'losers', 'news', 'popular', 'sectors'];
  expect(await asked()).toEqual(all);
  expect(await asked()).toEqual(['gainers', 'losers']);
  broken = '';
  expect(await asked()).toEqual(['gainers', 'losers']);
  expect(await asked()).toEqual([]);

  // The same session of the next day, for somebody who looks at other tabs in between.
  clock.mockReturnValue(Date.parse('2026-12-23T21:30:00Z'));
  store.dispatch(DashboardActions.clearTopTrendingStocks());
  store.dispatch(DashboardActions.clearTopGainersLosers());
  expect(await asked({ isFirst: true })).toEqual(['companies', ...tab, 'news'].sort());
  clock.mockRestore();
});

test('what failed can be told from what is empty', async () => {
  const { fetchStockScreeners } = DashboardActions;
  stubTransport(() => ({ status: 500 }));
  await store.dispatch(fetchStockScreeners({ market_cap: { more_than: 5 } }));
  expect(ask(DashboardSelectors.getFailed)?.screener).toBe(true);
  stubTransport(() => rows());
  await store.dispatch(fetchStockScreeners({}));
  expect(ask(DashboardSelectors.getFailed)?.screener).toBeUndefined();
  expect(ask(DashboardSelectors.isLoadingScreener)).toBe(false);
});

test('of the quotes only those of the index funds are kept; a left article stays away', async () => {
  stubTransport(({ path }) =>
    path.includes('article')
      ? { status: 200, body: { title: 'Late' } }
      : { status: 200, body: [{ symbol: 'SPY' }, { symbol: 'AAPL' }, { symbol: 'DIA' }] },
  );
  await store.dispatch(DashboardActions.fetchCboeDetails({ plainRequest: {} } as never));
  expect(ask(DashboardSelectors.getMainMarketSymbols).map(({ getSymbol }) => getSymbol)).toEqual([
    'SPY',
    'DIA',
  ]);
  const article = store.dispatch(DashboardActions.fetchMarketNewsFullDetail({ plainRequest: {} } as never));
  store.dispatch(DashboardActions.clearFullNewsArticles());
  await article;
  expect(ask(DashboardSelectors.getFullNewsArticles)).toBeUndefined();
  store.dispatch(reset());
  expect(store.getState().dashboard.running).toEqual({});
});

test('the sectors stand in the order of their codes, each with its industries', () => {
  expect(getSectorOptions().map(({ value }) => value)).toEqual(
    '101 102 103 104 205 206 207 308 309 310 311'.split(' '),
  );
  const codes = Object.keys(StockScreenerSectors[205]?.industries ?? {});
  expect(codes).toEqual('20510 20520 20525 20540 20550 20560'.split(' '));
  expect(StockScreenerSectors['']).toBeUndefined();
});
