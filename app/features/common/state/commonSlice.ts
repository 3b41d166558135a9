import { createSelector, createSlice, type PayloadAction } from '@reduxjs/toolkit';
import { Country, PlaceData, PlaceResultData, State } from '#/features/onboarding/state/places';
import { COMMON_VALUE } from '#/shell/constants';

export const FileDownloadStatus = Object.freeze({
  NOT_STARTED: 'NOT_STARTED',
  IN_PROGRESS: 'IN_PROGRESS',
  FINISHED: 'FINISHED',
  FAILED: 'FAILED',
} as const);

export interface Download {
  fileName: string;
  status?: keyof typeof FileDownloadStatus;
  failCount?: number;
  [detail: string]: unknown;
}

/** A quote as the search lists it. */
interface Searched {
  readonly getSymbol: string;
}

const RECENT_SEARCHES = 5;

export interface CommonState {
  stateList?: unknown[];
  countryList?: unknown[];
  downloadList?: Download[];
  placeDetail?: unknown;
  placeList?: unknown[];
  isLoading: boolean;
  /** What the person opened from the search, newest first. */
  latestSymbolSearch: Searched[];
}

const initialState: CommonState = { isLoading: false, latestSymbolSearch: [] };

const slice = createSlice({
  name: 'common',
  initialState,
  reducers: {
    addDownload(state, { payload }: PayloadAction<Download>) {
      const list = state.downloadList ?? [];
      if (!list.some(({ fileName }) => fileName === payload.fileName))
        state.downloadList = [...list, payload];
    },
    addDownloadAll(state, { payload }: PayloadAction<Download[]>) {
      const list = state.downloadList ?? [];
      const added = payload.filter((entry) => !list.some(({ fileName }) => fileName === entry.fileName));
      if (added.length) state.downloadList = [...list, ...added];
    },
    removeDownload(state, { payload }: PayloadAction<string>) {
      state.downloadList = state.downloadList?.filter(({ fileName }) => fileName !== payload);
    },
    /** Lays news over a download; one that has failed too often leaves the list. */
    updateDownload(state, { payload }: PayloadAction<Download>) {
      const entry = state.downloadList?.find(({ fileName }) => fileName === payload.fileName);
      if (!entry) return;
      const failCount = (entry.failCount ?? 0) + (payload.status === FileDownloadStatus.FAILED ? 1 : 0);
      if (failCount >= COMMON_VALUE.maxFailedDownloadTryCount)
        state.downloadList = state.downloadList?.filter(({ fileName }) => fileName !== payload.fileName);
      else Object.assign(entry, { failCount }, payload);
    },
    addInLatestSearch(state, { payload }: PayloadAction<Searched | undefined>) {
      if (!payload?.getSymbol) return;
      const others = state.latestSymbolSearch.filter(({ getSymbol }) => getSymbol !== payload.getSymbol);
      state.latestSymbolSearch = [payload, ...others].slice(0, RECENT_SEARCHES);
    },
  },
});

export const CommonReducer = slice.reducer;
export const CommonActions = slice.actions;

type Root = { common: CommonState };

export const CommonSelectors = {
  getStates: createSelector(
    (state: Root) => state.common.stateList,
    (list) => State.withInitList(list),
  ),
  getCountries: createSelector(
    (state: Root) => state.common.countryList,
    (list) => Country.withInitList(list),
  ),
  getDownloadList: createSelector(
    (state: Root) => state.common.downloadList,
    (list) => list ?? [],
  ),
  getPlaceList: createSelector(
    (state: Root) => state.common.placeList,
    (list) => PlaceData.withInitList(list),
  ),
  getPlaceDetail: createSelector(
    (state: Root) => state.common.placeDetail,
    (detail) => PlaceResultData.withInit(detail),
  ),
  getIsLoading: (state: Root) => state.common.isLoading,
  availableCountryIsoCodes: createSelector(
    (state: Root) => state.common.countryList,
    (list) => Country.withInitList(list).map(({ getShortName }) => getShortName),
  ),
  getAddInLatestSearch: (state: Root) => state.common.latestSymbolSearch,
};
