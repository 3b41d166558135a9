import { quotePublisher } from '#/features/market/state/quotePublisher';
import type { SymbolCboeDetailsModel } from '#/features/market/state/quoteRequests';
import { SymbolCboeDetailsResponse } from '#/features/market/state/quotes';
import { type ActionOptions, createAsyncThunkWithCancelToken } from '#/services/action';
import { ToolkitActionConst } from '#/services/actionTypes';
import { HarrowanSuffixURLConst, MiddlewareSuffixURLConst, QevAPISuffixURLConst } from '#/services/endpoints';
import { CommonErrorResponse } from '#/services/errors';
import { HttpMethodConst, httpApiWithCancelToken, Service } from '#/services/http';
import { type Expected, listOf } from '#/services/model';
import {
  ETFBreakdownResponse,
  IndustriesCompaniesResponse,
  IndustriesRankingsResponse,
} from './industryAnswers';
import { FullNewsArticlesResponse, NewsArticlesResponse } from './newsAnswers';
import { ETFScreenerResponse, FetchStockScreenerResponse } from './screenerAnswers';
import type { ScreenerFilter } from './screenerFilter';
import type * as requests from './screenerRequests';

const { get, post } = HttpMethodConst;
/** What is missing on the first tab speaks for itself. */
const silent = { isShowFailureToast: false };

type ActionType = (typeof ToolkitActionConst)[keyof typeof ToolkitActionConst];

const research = <Request extends { plainRequest: object }, Answer>(
  type: ActionType,
  path: string,
  answer: Expected<Answer>,
  options: ActionOptions<Answer, CommonErrorResponse> = silent,
) =>
  createAsyncThunkWithCancelToken(
    type,
    ({ plainRequest }: Request) =>
      httpApiWithCancelToken(post, path, { service: Service.middleware, data: plainRequest }),
    answer,
    CommonErrorResponse,
    options,
  );

const { stockScreener, stockScreenerTop, etfScreen, newsArticles, fullNewsArticle } =
  MiddlewareSuffixURLConst;

export const fetchTopUnderValuedStocks = research<requests.TopUnderValuedStocks, FetchStockScreenerResponse>(
  ToolkitActionConst.topUnderValuedStocks,
  stockScreener,
  FetchStockScreenerResponse,
);
export const fetchTopETFs = research<requests.ETFScreener, ETFScreenerResponse>(
  ToolkitActionConst.etfScreener,
  etfScreen,
  ETFScreenerResponse,
);
export const fetchTopTrending = research<requests.TopTrendingStocks, FetchStockScreenerResponse>(
  ToolkitActionConst.topTrending,
  stockScreener,
  FetchStockScreenerResponse,
);
export const fetchTopGainersLosersStocks = research<
  requests.TopGainersLosersModel,
  FetchStockScreenerResponse
>(ToolkitActionConst.topGainers, stockScreenerTop, FetchStockScreenerResponse);
export const fetchTopMarketCapStocks = research<requests.TopMarketCapStocks, FetchStockScreenerResponse>(
  ToolkitActionConst.topMarketCap,
  stockScreener,
  FetchStockScreenerResponse,
);
export const fetchMarketNews = research<requests.NewsArticlesModel, NewsArticlesResponse[]>(
  ToolkitActionConst.newsArticles,
  newsArticles,
  listOf(NewsArticlesResponse),
);
export const fetchMarketNewsFullDetail = research<
  requests.FullDetailArticleLanguageModel,
  FullNewsArticlesResponse
>(ToolkitActionConst.fullNewsArticles, fullNewsArticle, FullNewsArticlesResponse, {
  ...silent,
  isAskedAgain: true,
});

export const fetchStockScreeners = createAsyncThunkWithCancelToken(
  ToolkitActionConst.stockScreener,
  (filter: ScreenerFilter) =>
    httpApiWithCancelToken(post, stockScreener, { service: Service.middleware, data: filter }),
  FetchStockScreenerResponse,
  CommonErrorResponse,
  silent,
);

const quotes = (type: ActionType) =>
  createAsyncThunkWithCancelToken(
    type,
    (request: SymbolCboeDetailsModel) =>
      httpApiWithCancelToken(get, QevAPISuffixURLConst.symbolCboeDetails, { params: request.plainRequest }),
    listOf(SymbolCboeDetailsResponse),
    CommonErrorResponse,
    { ...silent, publisher: quotePublisher },
  );
export const fetchCboeDetails = quotes(ToolkitActionConst.mainSymbolCboeDetails);
export const fetchDashboardMarketSymbols = quotes(ToolkitActionConst.dashboardMarketSymbols);

export const fetchETFBreakdown = createAsyncThunkWithCancelToken(
  ToolkitActionConst.etfBreakDown,
  () => httpApiWithCancelToken(get, HarrowanSuffixURLConst.etfBreakDown, { service: Service.platform }),
  ETFBreakdownResponse,
  CommonErrorResponse,
  { ...silent, parseSuccessResponse: ETFBreakdownResponse.withInit },
);

/** The largest companies of a sector, given its code. */
export const fetchIndustryCompanies = createAsyncThunkWithCancelToken(
  ToolkitActionConst.industriesCompanies,
  (id: string) =>
    httpApiWithCancelToken(get, HarrowanSuffixURLConst.industriesCompanies, {
      service: Service.platform,
      paths: { id },
    }),
  listOf(IndustriesCompaniesResponse),
  CommonErrorResponse,
  silent,
);

export const fetchIndustryRankings = createAsyncThunkWithCancelToken(
  ToolkitActionConst.industriesRanking,
  () => httpApiWithCancelToken(get, HarrowanSuffixURLConst.industriesRanking, { service: Service.platform }),
  listOf(IndustriesRankingsResponse),
  CommonErrorResponse,
  silent,
);
