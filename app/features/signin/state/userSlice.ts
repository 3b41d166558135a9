import { createSlice } from '@reduxjs/toolkit';
import type { UserAccountModel } from '#/features/funding/state/requests';
import { createAsyncThunkWithCancelToken } from '#/services/action';
import { ToolkitActionConst } from '#/services/actionTypes';
import { HarrowanSuffixURLConst } from '#/services/endpoints';
import { CommonErrorResponse } from '#/services/errors';
import { parseCommonErrorMessage } from '#/services/failureTexts';
import { HttpMethodConst, httpApiWithCancelToken, Service } from '#/services/http';
import { orNothing } from '#/services/model';
import { fill, type Running } from '#/services/newestOnly';
import { PreferencesResponse, UserBalanceResponse, UserRtbResponse } from './balances';
import type { UserRTBModel } from './requests';
import { UserInfoResponse } from './userRecord';

const load = (path: string, params?: object) =>
  httpApiWithCancelToken(HttpMethodConst.get, path, { service: Service.platform, params });
const options = { parseFailureMessage: parseCommonErrorMessage };

const getUserInfoRequest = createAsyncThunkWithCancelToken(
  ToolkitActionConst.getUserInfo,
  () => load(HarrowanSuffixURLConst.getUserInfo),
  UserInfoResponse,
  CommonErrorResponse,
  // The device is enrolled for this id, so there has to be one.
  { ...options, isAskedAgain: true, isComplete: ({ getUserId }) => Boolean(getUserId) },
);

const getUserRtbRequest = createAsyncThunkWithCancelToken(
  ToolkitActionConst.getUserRtb,
  (request: UserRTBModel) => load(HarrowanSuffixURLConst.getUserRTB, request.plainRequest),
  orNothing(UserRtbResponse),
  CommonErrorResponse,
  options,
);

const getUserPreference = createAsyncThunkWithCancelToken(
  ToolkitActionConst.getPreference,
  () => load(HarrowanSuffixURLConst.getPreference),
  orNothing(PreferencesResponse),
  CommonErrorResponse,
  options,
);

const balanceCall = (more: object) =>
  createAsyncThunkWithCancelToken(
    ToolkitActionConst.userBalance,
    (request: UserAccountModel) => load(HarrowanSuffixURLConst.userBalance, request.plainRequest),
    UserBalanceResponse,
    CommonErrorResponse,
    { ...options, isAskedAgain: true, ...more },
  );
const getUserBalance = balanceCall({});
/** The same for the moments in which it follows something else, whose failure it must not talk over. */
const renewUserBalance = balanceCall({ isShowFailureToast: false });

/** What the brokerage platform says about the person who is signed in. */
export interface UserState extends Running<'info' | 'rtb' | 'preference' | 'balance'> {
  userInfo: UserInfoResponse | null;
  userRtb: UserRtbResponse | null;
  preference: PreferencesResponse | null;
  userBalance: UserBalanceResponse | null;
}

const initialState: UserState = {
  running: {},
  userInfo: null,
  userRtb: null,
  preference: null,
  userBalance: null,
};

const slice = createSlice({
  name: 'user',
  initialState,
  reducers: {},
  extraReducers: (builder) => {
    fill(builder, 'info', getUserInfoRequest, {
      onAnswer: (state, info) => {
        state.userInfo = info;
      },
    });
    fill(builder, 'rtb', getUserRtbRequest, {
      onAnswer: (state, rtb) => {
        state.userRtb = rtb;
      },
    });
    fill(builder, 'preference', getUserPreference, {
      onAnswer: (state, preference) => {
        state.preference = preference;
      },
    });
    fill(builder, 'balance', getUserBalance, {
      onAnswer: (state, balance) => {
        state.userBalance = balance;
      },
    });
  },
});

export const UserReducer = slice.reducer;
export const UserActions = {
  getUserInfoRequest,
  getUserRtbRequest,
  getUserPreference,
  getUserBalance,
  renewUserBalance,
};

type Root = { user: UserState };

export const UserSelector = {
  getUserInfo: (state: Root) => state.user.userInfo,
  isLoading: (state: Root) => Boolean(state.user.running.info),
  getUserRtb: (state: Root) => state.user.userRtb,
  /** The one account that the whole app works with, as the platform names it. */
  getAccount: (state: Root) => state.user.userInfo?.preferredAccount,
  getPreference: (state: Root) => state.user.preference,
  getUserBalance: (state: Root) => state.user.userBalance,
  getAccountId: (state: Root) => state.user.userInfo?.preferredAccount?.accountId ?? 0,
};
