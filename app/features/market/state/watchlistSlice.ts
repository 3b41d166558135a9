import { createSelector, createSlice, type Draft } from '@reduxjs/toolkit';
import { fill, type Running } from '#/services/newestOnly';
import { withChange } from '#/shell/values';
import type { StockRecordData } from './quotes';
import * as calls from './watchlistCalls';
import { extractSymbolsFromWatchList } from './watchlistSymbols';
import type { WatchListResponse } from './watchlists';

interface WatchListState extends Running<'lists' | 'quotes' | `name ${number}`> {
  watchList: WatchListResponse[];
  /** The last quotes of all watched symbols. */
  watchListEquityQuotes: StockRecordData[];
  /** The running request for quotes is one that the person waits for. */
  showsLoader: boolean;
}

const initialState: WatchListState = {
  running: {},
  watchList: [],
  watchListEquityQuotes: [],
  showsLoader: false,
};

/** The lists have changed since a load that still runs has asked for them: its answer counts no more. */
const outdateLoad = ({ running }: Draft<WatchListState>) => {
  delete running.lists;
};

/** Puts what a call says of a list in the place of the stored one. */
const replace =
  (merge: (stored: WatchListResponse, answer: WatchListResponse) => WatchListResponse) =>
  (state: Draft<WatchListState>, { payload: { response } }: { payload: { response: WatchListResponse } }) => {
    outdateLoad(state);
    state.watchList = state.watchList.map((stored) =>
      stored.getId === response.getId ? merge(stored, response) : stored,
    );
  };

/** Of two changes the first may answer last: it must not bring back what the second took away. */
function stillHeld(stored: WatchListResponse, answer: WatchListResponse) {
  const held = new Set(stored.getEntries.map(({ getSymbol }) => getSymbol));
  return answer.getEntries.filter(({ getSymbol }) => held.has(getSymbol));
}

const slice = createSlice({
  name: 'watchList',
  initialState,
  reducers: {
    clearWatchList(state) {
      state.watchList = [];
    },
  },
  extraReducers: (builder) => {
    fill(builder, 'lists', calls.watchListsRequest, {
      onAnswer: (state, lists) => {
        state.watchList = lists;
      },
    });
    fill(builder, 'quotes', calls.fetchWatchListEquityQuotesRequest, {
      onStart: (state, { showLoader }) => {
        state.showsLoader = showLoader;
      },
      onAnswer: (state, quotes) => {
        state.watchListEquityQuotes = quotes;
      },
    });
    const rename = replace((stored, renamed) => withChange(renamed, { entries: stillHeld(stored, renamed) }));
    fill(builder, ({ id = 0 }) => `name ${id}` as const, calls.editWatchListNameRequest, {
      onAnswer: (state, response) => rename(state, { payload: { response } }),
    });
    builder
      .addCase(calls.createWatchlistRequest.fulfilled, (state, { payload: { response } }) => {
        outdateLoad(state);
        // A load may have brought the new list already.
        state.watchList = [...state.watchList.filter(({ getId }) => getId !== response.getId), response];
      })
      .addCase(
        calls.addEntryToWatchlistRequest.fulfilled,
        replace((stored, { getEntries }) => withChange(stored, { entries: getEntries })),
      )
      .addCase(
        calls.deleteEntryFromWatchlistRequest.fulfilled,
        replace((stored, answer) => withChange(stored, { entries: stillHeld(stored, answer) })),
      );
  },
});

export const WatchListReducer = slice.reducer;
export const WatchListActions = { ...slice.actions, ...calls };

type Root = { watchList: WatchListState };

const getWatchList = createSelector(
  ({ watchList }: Root) => watchList.watchList,
  (lists) => [...lists].sort((one, other) => one.getOrder - other.getOrder),
);

export const WatchListSelector = {
  isLoading: ({ watchList }: Root) => Boolean(watchList.running.lists),
  /** Everybody has lists: without one, they haven't come. */
  hasFailed: ({ watchList }: Root) => !watchList.watchList.length && Boolean(watchList.failed?.lists),
  /** They were to be loaded anew, as after a change whose answer was lost, and didn't come. */
  areOutdated: ({ watchList }: Root) => Boolean(watchList.failed?.lists),
  /** The lists in their own order. */
  getWatchList,
  getWatchListsEquity: ({ watchList }: Root) => watchList.watchListEquityQuotes,
  /** Every watched symbol once, with commas between. */
  getWatchListSymbols: createSelector(getWatchList, extractSymbolsFromWatchList),
  getWatchListSymbolsLoading: ({ watchList }: Root) =>
    Boolean(watchList.running.quotes && watchList.showsLoader),
};
