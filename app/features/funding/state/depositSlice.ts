import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import { AuthSelectors, type AuthState } from '#/features/signin/state/authSlice';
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

export interface DepositState extends Running<'deposit' | 'quote' | 'pan'> {
  depositInfo: AxisDepositResponse | null;
  /** The last quote that came. */
  fxRatesData: FxRateResponse | null;
  panReport: PanReportResponse | null;
  /**
   * Who was led to a payment and hasn't seen yet what became of it, and since when, by the services' clock. It outlives
   * the app, which is closed easily while somebody pays in the app of their bank, and the session.
   */
  payment?: { owner?: string; since: number };
}

const initialState: DepositState = { running: {}, depositInfo: null, fxRatesData: null, panReport: null };

const slice = createSlice({
  name: 'depositSlice',
  initialState,
  reducers: {
    startPayment(state, { payload }: PayloadAction<DepositState['payment']>) {
      state.payment = payload;
    },
    endPayment(state) {
      delete state.payment;
    },
  },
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
  ...slice.actions,
  fetchFXRates,
  depositGlomoMoney,
  fetchPanReport,
  depositMoney,
};

/** What stays when a session ends: the same person may come back for it. */
export const withPaymentOnly = ({ payment }: DepositState): DepositState => ({ ...initialState, payment });

type Root = { deposit: DepositState };

export const DepositSelector = {
  isLoading: ({ deposit }: Root) => Boolean(deposit.running.deposit || deposit.running.quote),
  isPanLoading: ({ deposit }: Root) => Boolean(deposit.running.pan),
  depositInfo: ({ deposit }: Root) => deposit.depositInfo,
  fxRatesData: ({ deposit }: Root) => deposit.fxRatesData,
  panReport: ({ deposit }: Root) => deposit.panReport,
  /** When the payment began whose outcome this person hasn't seen. */
  paymentSince: ({ deposit: { payment }, auth }: Root & { auth: AuthState }) =>
    payment?.owner === AuthSelectors.getUser({ auth })?.getAuthUserId ? payment?.since : undefined,
};
