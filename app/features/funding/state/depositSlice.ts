import { createSlice } from '@reduxjs/toolkit';
import { createAsyncThunkWithCancelToken } from '#/services/action';
import { ToolkitActionConst } from '#/services/actionTypes';
import { HarrowanSuffixURLConst, KSOFundsSuffixURLConst } from '#/services/endpoints';
import { CommonErrorResponse } from '#/services/errors';
import { HttpMethodConst, httpApiWithCancelToken, Service } from '#/services/http';
import { orNothing, readAnswer, Shape } from '#/services/model';
import { fill, type Running } from '#/services/newestOnly';
import {
  type AxisDepositModel,
  AxisDepositResponse,
  CurrencyExchangeResponseModel,
  type DepositGlomoModel,
  type FxRateModel,
  type FxRateResponse,
  PanReportResponse,
  PaymentResponseModel,
} from './deposits';
import { FundErrorResponse, parseFundsErrorMessage } from './fundErrors';

const { get, post } = HttpMethodConst;
const { fxRates, depositGlomo, panReport } = KSOFundsSuffixURLConst;
const service = Service.funding;

const fetchFXRates = createAsyncThunkWithCancelToken(
  ToolkitActionConst.fxRates,
  ({ bankName = '', plainRequest: data }: FxRateModel) =>
    httpApiWithCancelToken(post, fxRates + encodeURIComponent(bankName), { service, data }),
  new Shape((body) => readAnswer(CurrencyExchangeResponseModel, body).getData),
  CommonErrorResponse,
  // Nothing can be ordered without a quote.
  { isComplete: ({ getQuoteId }) => Boolean(getQuoteId) },
);

const depositGlomoMoney = createAsyncThunkWithCancelToken(
  ToolkitActionConst.depositGlomo,
  (request: DepositGlomoModel) => {
    const { bankName, ...data } = request.plainRequest;
    return httpApiWithCancelToken(post, depositGlomo + encodeURIComponent(String(bankName)), {
      service,
      data,
    });
  },
  PaymentResponseModel,
  CommonErrorResponse,
);

const fetchPanReport = createAsyncThunkWithCancelToken(
  ToolkitActionConst.panReport,
  () => httpApiWithCancelToken(get, panReport, { service }),
  PanReportResponse,
  CommonErrorResponse,
  { isShowFailureToast: false },
);

const depositMoney = createAsyncThunkWithCancelToken(
  ToolkitActionConst.depositBalance,
  (request: AxisDepositModel) =>
    httpApiWithCancelToken(post, HarrowanSuffixURLConst.depositBalance, {
      service: Service.platform,
      data: request.plainRequest,
    }),
  orNothing(AxisDepositResponse),
  FundErrorResponse,
  { parseFailureMessage: parseFundsErrorMessage },
);

interface DepositState extends Running<'deposit' | 'quote' | 'pan'> {
  depositInfo: AxisDepositResponse | null;
  /** The last quote that came. */
  fxRatesData: FxRateResponse | null;
  panReport: PanReportResponse | null;
}

const initialState: DepositState = { running: {}, depositInfo: null, fxRatesData: null, panReport: null };

const slice = createSlice({
  name: 'depositSlice',
  initialState,
  reducers: {},
  extraReducers: (builder) => {
    fill(builder, 'deposit', depositMoney, {
      onAnswer: (state, info) => {
        state.depositInfo = info;
      },
    });
    fill(builder, 'quote', fetchFXRates, {
      onAnswer: (state, quote) => {
        state.fxRatesData = quote;
      },
    });
    fill(builder, 'pan', fetchPanReport, {
      onAnswer: (state, report) => {
        state.panReport = report;
      },
      onFailure: (state) => {
        state.panReport = null;
      },
    });
  },
});

export const DepositReducer = slice.reducer;
export const DepositActions = {
  fetchFXRates,
  depositGlomoMoney,
  fetchPanReport,
  depositMoney,
};

type Root = { deposit: DepositState };

export const DepositSelector = {
  isLoading: ({ deposit }: Root) => Boolean(deposit.running.deposit || deposit.running.quote),
  isPanLoading: ({ deposit }: Root) => Boolean(deposit.running.pan),
  depositInfo: ({ deposit }: Root) => deposit.depositInfo,
  fxRatesData: ({ deposit }: Root) => deposit.fxRatesData,
  panReport: ({ deposit }: Root) => deposit.panReport,
};
