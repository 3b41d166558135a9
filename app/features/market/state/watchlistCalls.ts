import { createAsyncThunkWithCancelToken } from '#/services/action';
import { ToolkitActionConst } from '#/services/actionTypes';
import { MiddlewareSuffixURLConst, QevAPISuffixURLConst } from '#/services/endpoints';
import { CommonErrorResponse, WatchListCreateErrorResponse } from '#/services/errors';
import { parseCommonErrorMessage, parseHarrowAnCreateErrorMessage } from '#/services/failureTexts';
import { HttpMethodConst, httpApiWithCancelToken, Service } from '#/services/http';
import { listOf } from '#/services/model';
import { cleanedExtraCharFromSymbol } from '#/shell/text';
import { quotePublisher } from './quotePublisher';
import { StockRecordData } from './quotes';
import {
  type AddWatchlistEntryModel,
  type CreateWatchlistModel,
  type DeleteWatchlistEntryModel,
  type EditWatchListNameModel,
  WatchListResponse,
} from './watchlists';

const { get, post, put, delete: remove } = HttpMethodConst;
const silent = { isShowFailureToast: false };
const common = { parseFailureMessage: parseCommonErrorMessage };
const isList = ({ id }: WatchListResponse) => id !== undefined;
const service = Service.middleware;

const { watchLists } = MiddlewareSuffixURLConst;
const pathOf = ({ id = 0 }: { id?: number }) => `${watchLists}/${encodeURIComponent(id)}`;

export const watchListsRequest = createAsyncThunkWithCancelToken(
  ToolkitActionConst.watchLists,
  () => httpApiWithCancelToken(get, watchLists, { service }),
  listOf(WatchListResponse, { isWhole: true }),
  CommonErrorResponse,
  silent,
);

export const createWatchlistRequest = createAsyncThunkWithCancelToken(
  ToolkitActionConst.createWatchlist,
  (request: CreateWatchlistModel) =>
    httpApiWithCancelToken(post, watchLists, { service, data: request.plainRequest }),
  WatchListResponse,
  WatchListCreateErrorResponse,
  { parseFailureMessage: parseHarrowAnCreateErrorMessage, isComplete: isList },
);

export const addEntryToWatchlistRequest = createAsyncThunkWithCancelToken(
  ToolkitActionConst.addWatchlistEntry,
  (request: AddWatchlistEntryModel) =>
    httpApiWithCancelToken(post, `${pathOf(request)}/entries`, { service, data: request.plainRequest }),
  WatchListResponse,
  CommonErrorResponse,
  { ...silent, isComplete: (list) => isList(list) && list.getEntries.length > 0 },
);

export const deleteEntryFromWatchlistRequest = createAsyncThunkWithCancelToken(
  ToolkitActionConst.deleteWatchlistEntry,
  (request: DeleteWatchlistEntryModel) =>
    httpApiWithCancelToken(remove, `${pathOf(request)}/entries`, { service, data: request.plainRequest }),
  WatchListResponse,
  CommonErrorResponse,
  { ...common, isComplete: isList },
);

export const editWatchListNameRequest = createAsyncThunkWithCancelToken(
  ToolkitActionConst.editWatchListName,
  (request: EditWatchListNameModel) =>
    httpApiWithCancelToken(put, pathOf(request), { service, data: request.plainRequest }),
  WatchListResponse,
  CommonErrorResponse,
  { ...common, isComplete: isList },
);

export const fetchWatchListEquityQuotesRequest = createAsyncThunkWithCancelToken(
  ToolkitActionConst.fetchWatchListEquityQuotes,
  ({ symbols }: { symbols: string; showLoader: boolean }) =>
    httpApiWithCancelToken(get, QevAPISuffixURLConst.symbolCboeDetails, {
      params: { symbols: cleanedExtraCharFromSymbol(symbols) },
    }),
  listOf(StockRecordData),
  CommonErrorResponse,
  { ...silent, publisher: quotePublisher },
);
