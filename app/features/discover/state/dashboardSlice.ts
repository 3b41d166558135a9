import { createSelector, createSlice, type Draft, type PayloadAction } from '@reduxjs/toolkit';
import type { SymbolCboeDetailsResponse } from '#/features/market/state/quotes';
import { fill, type Running } from '#/services/newestOnly';
import { COMMON_VALUE } from '#/shell/constants';
import * as calls from './dashboardCalls';
import type {
  ETFBreakdownResponse,
  IndustriesCompaniesResponse,
  IndustriesRankingsResponse,
} from './industryAnswers';
import type { FullNewsArticlesResponse, NewsArticlesResponse } from './newsAnswers';
import type { ETFDetails, StockDetails } from './screenerAnswers';
import type { ScreenerFilter, ScreenerPreset } from './screenerFilter';

type Field =
  | 'indices'
  | 'underValued'
  | 'etfs'
  | 'trending'
  | 'marketCap'
  | 'gainers'
  | 'losers'
  | 'screener'
  | 'news'
  | 'article'
  | 'breakdown'
  | 'companies'
  | 'rankings';

/**
 * What the first tab shows of the market. The lists that are shown with current prices (funds, popular companies,
 * movers, finds of the screener, companies of a sector) count as loading until their quotes have come too: whoever
 * fetches those lowers the flag.
 */
export interface DashboardState extends Running<Field> {
  mainMarketSymbols: SymbolCboeDetailsResponse[];
  topUnderValuedStocks: StockDetails[];
  topETFs: ETFDetails[];
  topTrendingStocks: StockDetails[];
  topStocksByMarketCap: StockDetails[];
  topGainers: StockDetails[];
  topLosers: StockDetails[];
  stockScreeners: StockDetails[];
  newsArticles: NewsArticlesResponse[];
  fullNewsArticles?: FullNewsArticlesResponse;
  etfBreakdown?: ETFBreakdownResponse;
  industriesCompanies: IndustriesCompaniesResponse[];
  industriesRanking: IndustriesRankingsResponse[];
  /** The code of the sector that was opened last. */
  currentSelectedIndustry: string;
  savedStockScreenersParameters: ScreenerFilter;
  savedStockScreenersParametersData: ScreenerPreset;
  isLoadingTopUnderValuedStocks: boolean;
  isLoadingTopETFs: boolean;
  isLoadingTopTrendingStocks: boolean;
  isLoadingTopStocksByMarketCap: boolean;
  isLoadingTopGainersLosers: boolean;
  isLoadingScreener: boolean;
  isLoadingSymbolCboeDetails: boolean;
  isLoadingNewsArticles: boolean;
  isLoadingFullNewsArticles: boolean;
  isLoadingIndustriesRankings: boolean;
  isLoadingIndustriesCompanies: boolean;
  isLoadingTopETFsbreakdown: boolean;
}

const initialState: DashboardState = {
  running: {},
  mainMarketSymbols: [],
  topUnderValuedStocks: [],
  topETFs: [],
  topTrendingStocks: [],
  topStocksByMarketCap: [],
  topGainers: [],
  topLosers: [],
  stockScreeners: [],
  newsArticles: [],
  industriesCompanies: [],
  industriesRanking: [],
  currentSelectedIndustry: '',
  savedStockScreenersParameters: {},
  savedStockScreenersParametersData: { preset: {}, preset_name: '' },
  isLoadingTopUnderValuedStocks: false,
  isLoadingTopETFs: false,
  isLoadingTopTrendingStocks: false,
  isLoadingTopStocksByMarketCap: false,
  isLoadingTopGainersLosers: false,
  isLoadingScreener: false,
  isLoadingSymbolCboeDetails: false,
  isLoadingNewsArticles: true,
  isLoadingFullNewsArticles: true,
  isLoadingIndustriesRankings: true,
  isLoadingIndustriesCompanies: true,
  isLoadingTopETFsbreakdown: true,
};

type State = Draft<DashboardState>;
type Flag = Extract<keyof DashboardState, `isLoading${string}`>;

const setFlag =
  (flag: Flag) =>
  (state: State, { payload }: PayloadAction<boolean>) => {
    state[flag] = payload;
  };

/** How a flag follows a request. */
const shown = (flag: Flag) => ({
  onStart: (state: State, request: unknown) => {
    state[flag] = (request as { showLoader?: boolean } | undefined)?.showLoader ?? true;
  },
  onFailure: (state: State) => {
    state[flag] = false;
  },
});

/** Keeps rows; with `isQuoted` they wait for their prices, if there are any. */
const keep =
  <Row>(field: keyof DashboardState, flag: Flag, isQuoted = false) =>
  (state: State, rows: readonly Row[]) => {
    Object.assign(state, { [field]: rows });
    if (!isQuoted || !rows.length) state[flag] = false;
  };

/** Drops what still comes for lists that nobody looks at any more, and forgets whether they failed. */
function leave(state: State, ...fields: Field[]) {
  for (const field of fields) {
    delete state.running[field];
    delete state.failed?.[field];
  }
}

const slice = createSlice({
  name: 'dashboard',
  initialState,
  reducers: {
    selectCurrentIndustry(state, { payload }: PayloadAction<string>) {
      state.currentSelectedIndustry = payload;
    },
    saveCurrentStockScreenersParams(state, { payload }: PayloadAction<ScreenerFilter>) {
      state.savedStockScreenersParameters = payload;
    },
    saveCurrentStockScreenersParamsData(state, { payload }: PayloadAction<ScreenerPreset>) {
      state.savedStockScreenersParametersData = payload;
    },
    /** What still comes for an article that was left is dropped. */
    clearFullNewsArticles(state) {
      delete state.running.article;
      state.fullNewsArticles = undefined;
    },
    setTopEtfsLoader: setFlag('isLoadingTopETFs'),
    setGainersLoserLoader: setFlag('isLoadingTopGainersLosers'),
    setTopTrendingLoader: setFlag('isLoadingTopTrendingStocks'),
    setScreenersLoaders: setFlag('isLoadingScreener'),
    setCompaniesLoading: setFlag('isLoadingIndustriesCompanies'),
    setIndustriesCompanies(state) {
      state.industriesCompanies = [];
    },
    clearScreenersData(state) {
      delete state.running.screener;
      state.stockScreeners = [];
      state.isLoadingScreener = false;
    },
    clearTopTrendingStocks(state) {
      leave(state, 'trending');
      state.topTrendingStocks = [];
    },
    clearTopGainersLosers(state) {
      leave(state, 'gainers', 'losers');
      state.topGainers = [];
      state.topLosers = [];
    },
  },
  extraReducers: (builder) => {
    const underValued = 'isLoadingTopUnderValuedStocks';
    fill(builder, 'underValued', calls.fetchTopUnderValuedStocks, {
      ...shown(underValued),
      onAnswer: (state, { getData }) => keep('topUnderValuedStocks', underValued)(state, getData),
    });
    fill(builder, 'etfs', calls.fetchTopETFs, {
      ...shown('isLoadingTopETFs'),
      onAnswer: (state, { getData }) => keep('topETFs', 'isLoadingTopETFs', true)(state, getData),
    });
    const trending = 'isLoadingTopTrendingStocks';
    fill(builder, 'trending', calls.fetchTopTrending, {
      ...shown(trending),
      onAnswer: (state, { getData }) => keep('topTrendingStocks', trending, true)(state, getData),
    });
    const marketCap = 'isLoadingTopStocksByMarketCap';
    fill(builder, 'marketCap', calls.fetchTopMarketCapStocks, {
      ...shown(marketCap),
      onAnswer: (state, { getData }) => keep('topStocksByMarketCap', marketCap)(state, getData),
    });
    const movers = 'isLoadingTopGainersLosers';
    const listOfMovers = (isGainer?: boolean) => (isGainer ? 'topGainers' : 'topLosers');
    fill(builder, ({ isGainer }) => (isGainer ? 'gainers' : 'losers'), calls.fetchTopGainersLosersStocks, {
      ...shown(movers),
      onStart: (state, request) => {
        shown(movers).onStart(state, request);
        state[listOfMovers(request.isGainer)] = [];
      },
      onAnswer: (state, { getData }, { isGainer }) =>
        keep(listOfMovers(isGainer), movers, true)(state, getData),
    });
    fill(builder, 'screener', calls.fetchStockScreeners, {
      ...shown('isLoadingScreener'),
      onStart: (state) => {
        state.isLoadingScreener = true;
        // What another screen has found must not stand under this one's name.
        state.stockScreeners = [];
      },
      onAnswer: (state, { getData }) => keep('stockScreeners', 'isLoadingScreener', true)(state, getData),
    });
    const indices: readonly string[] = COMMON_VALUE.mainSymbols;
    fill(builder, 'indices', calls.fetchCboeDetails, {
      ...shown('isLoadingSymbolCboeDetails'),
      onAnswer: (state, quotes) =>
        keep('mainMarketSymbols', 'isLoadingSymbolCboeDetails')(
          state,
          quotes.filter(({ getSymbol }) => indices.includes(getSymbol)),
        ),
    });
    fill(builder, 'news', calls.fetchMarketNews, {
      ...shown('isLoadingNewsArticles'),
      onAnswer: keep('newsArticles', 'isLoadingNewsArticles'),
    });
    fill(builder, 'article', calls.fetchMarketNewsFullDetail, {
      ...shown('isLoadingFullNewsArticles'),
      onAnswer: (state, article) => {
        state.isLoadingFullNewsArticles = false;
        state.fullNewsArticles = article;
      },
    });
    fill(builder, 'breakdown', calls.fetchETFBreakdown, {
      ...shown('isLoadingTopETFsbreakdown'),
      onAnswer: (state, breakdown) => {
        state.isLoadingTopETFsbreakdown = false;
        state.etfBreakdown = breakdown;
      },
    });
    const companies = 'isLoadingIndustriesCompanies';
    fill(builder, 'companies', calls.fetchIndustryCompanies, {
      ...shown(companies),
      onAnswer: keep('industriesCompanies', companies, true),
    });
    fill(builder, 'rankings', calls.fetchIndustryRankings, {
      ...shown('isLoadingIndustriesRankings'),
      onAnswer: keep('industriesRanking', 'isLoadingIndustriesRankings'),
    });
  },
});

export const DashboardReducer = slice.reducer;
export const DashboardActions = { ...slice.actions, ...calls };

type Root = { dashboard: DashboardState };
const field =
  <Name extends keyof DashboardState>(name: Name) =>
  ({ dashboard }: Root) =>
    dashboard[name];

interface Row {
  getSymbol?: string;
}
/** The symbols of a list, the same list until it changes. */
const symbolsOf = (
  name:
    | 'topETFs'
    | 'topTrendingStocks'
    | 'topGainers'
    | 'topLosers'
    | 'stockScreeners'
    | 'industriesCompanies',
) =>
  createSelector(
    ({ dashboard }: Root): readonly Row[] => dashboard[name],
    (rows) => rows.map(({ getSymbol = '' }) => getSymbol),
  );

export const DashboardSelectors = {
  getMainMarketSymbols: field('mainMarketSymbols'),
  getTopUnderValuedStocks: field('topUnderValuedStocks'),
  getTopETFs: field('topETFs'),
  getTopTrendingStocks: field('topTrendingStocks'),
  getTopStocksByMarketCap: field('topStocksByMarketCap'),
  getTopGainers: field('topGainers'),
  getTopLosers: field('topLosers'),
  getStockScreeners: field('stockScreeners'),
  getNewsArticles: field('newsArticles'),
  getFullNewsArticles: field('fullNewsArticles'),
  getEtfBreakdown: field('etfBreakdown'),
  getIndustriesCompanies: field('industriesCompanies'),
  getIndustriesRankings: field('industriesRanking'),
  getCurrentSelectedIndustry: field('currentSelectedIndustry'),
  getSavedStockScreenersParametersData: field('savedStockScreenersParametersData'),
  getTopETFsSymbols: symbolsOf('topETFs'),
  getTopTrendingStockSymbols: symbolsOf('topTrendingStocks'),
  getTopGainerSymbols: symbolsOf('topGainers'),
  getTopLoserSymbols: symbolsOf('topLosers'),
  getScreenersSymbols: symbolsOf('stockScreeners'),
  getIndustriesCompaniesSymbols: symbolsOf('industriesCompanies'),
  isLoadingTopUnderValuedStocks: field('isLoadingTopUnderValuedStocks'),
  isLoadingTopETFs: field('isLoadingTopETFs'),
  isLoadingTopTrendingStocks: field('isLoadingTopTrendingStocks'),
  isLoadingTopStocksByMarketCap: field('isLoadingTopStocksByMarketCap'),
  isLoadingTopGainersLosers: field('isLoadingTopGainersLosers'),
  isLoadingScreener: field('isLoadingScreener'),
  isLoadingSymbolCboeDetails: field('isLoadingSymbolCboeDetails'),
  isLoadingNewsArticles: field('isLoadingNewsArticles'),
  isLoadingFullNewsArticles: field('isLoadingFullNewsArticles'),
  isLoadingIndustriesRankings: field('isLoadingIndustriesRankings'),
  isLoadingIndustriesCompanies: field('isLoadingIndustriesCompanies'),
  isLoadingTopETFsbreakdown: field('isLoadingTopETFsbreakdown'),
  getRunning: field('running'),
  /** What could not be loaded when it was last asked for. */
  getFailed: field('failed'),
};
