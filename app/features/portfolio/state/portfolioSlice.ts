import { createSlice } from '@reduxjs/toolkit';
import { quotePublisher } from '#/features/market/state/quotePublisher';
import { createAsyncThunkWithCancelToken } from '#/services/action';
import { ToolkitActionConst } from '#/services/actionTypes';
import { HarrowanSuffixURLConst } from '#/services/endpoints';
import { CommonErrorResponse } from '#/services/errors';
import { HttpMethodConst, httpApiWithCancelToken, Service } from '#/services/http';
import { fill, type Running } from '#/services/newestOnly';
import { type Entries, type PortfolioForm, PortfolioResponse } from './portfolioRecord';

const fetchFullPortfolio = createAsyncThunkWithCancelToken(
  ToolkitActionConst.getFullPortfolio,
  (request: PortfolioForm) =>
    httpApiWithCancelToken(HttpMethodConst.get, HarrowanSuffixURLConst.getFullPortfolio, {
      service: Service.platform,
      params: request.plainRequest,
    }),
  PortfolioResponse,
  CommonErrorResponse,
  {
    isShowFailureToast: false,
    isAskedAgain: true,
    publisher: () => {
      // Outside market hours the platform's prices are other ones than those of the quotes.
      const publish = quotePublisher({ givesWay: true });
      return ({ entries }) => publish((entries ?? []).flatMap(({ quote }) => quote ?? []));
    },
  },
);

interface PortfolioState extends Running<'portfolio'> {
  /** The person waits for the load that runs. */
  isLoading: boolean;
  fullPortfolioDetails?: PortfolioResponse;
}

const initialState: PortfolioState = { running: {}, isLoading: false };

const slice = createSlice({
  name: 'portfolio',
  initialState,
  reducers: {},
  extraReducers: (builder) =>
    fill(builder, 'portfolio', fetchFullPortfolio, {
      // Holdings that are shown already stay in view while they are loaded anew.
      onStart: (state, { showLoader }) => {
        state.isLoading = Boolean(showLoader) || !state.fullPortfolioDetails;
      },
      onAnswer: (state, portfolio) => {
        state.isLoading = false;
        state.fullPortfolioDetails = portfolio;
      },
      onFailure: (state) => {
        state.isLoading = false;
      },
    }),
});

export const PortfolioReducer = slice.reducer;
export const PortfolioAction = { fetchFullPortfolio };

type Root = { portfolio: PortfolioState };
const none: Entries[] = [];

export const PortfolioSelector = {
  isLoading: ({ portfolio }: Root) => portfolio.isLoading,
  /** None has come yet, and the last attempt failed. */
  isMissing: ({ portfolio: { fullPortfolioDetails, failed } }: Root) =>
    !fullPortfolioDetails && Boolean(failed?.portfolio),
  /** Nothing until one has come. */
  getFullPortfolio: ({ portfolio }: Root) => portfolio.fullPortfolioDetails,
  getFullPortfolioEntries: ({ portfolio }: Root) => portfolio.fullPortfolioDetails?.entries ?? none,
};
