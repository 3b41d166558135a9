import { createSlice } from '@reduxjs/toolkit';
import type { UserAccountModel } from '#/features/funding/state/requests';
import { createAsyncThunkWithCancelToken } from '#/services/action';
import { ToolkitActionConst } from '#/services/actionTypes';
import { HarrowanSuffixURLConst } from '#/services/endpoints';
import { CommonErrorResponse } from '#/services/errors';
import { parseCommonErrorMessage } from '#/services/failureTexts';
import { HttpMethodConst, httpApiWithCancelToken, Service } from '#/services/http';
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
  options,
);

const getUserRtbRequest = createAsyncThunkWithCancelToken(
  ToolkitActionConst.getUserRtb,
  (request: UserRTBModel) => load(HarrowanSuffixURLConst.getUserRTB, request.plainRequest),
  UserRtbResponse,
  CommonErrorResponse,
  options,
);

const getUserPreference = createAsyncThunkWithCancelToken(
  ToolkitActionConst.getPreference,
  () => load(HarrowanSuffixURLConst.getPreference),
  PreferencesResponse,
  CommonErrorResponse,
  options,
);

const getUserBalance = createAsyncThunkWithCancelToken(
  ToolkitActionConst.userBalance,
  (request: UserAccountModel) => load(HarrowanSuffixURLConst.userBalance, request.plainRequest),
  UserBalanceResponse,
  CommonErrorResponse,
  options,
);

/** What the brokerage platform says about the person who is signed in. */
export interface UserState {
  userInfo: UserInfoResponse | null;
  isLoading: boolean;
  userRtb: UserRtbResponse | null;
  preference: PreferencesResponse | null;
  userBalance: UserBalanceResponse | null;
}

const initialState: UserState = {
  userInfo: null,
  isLoading: false,
  userRtb: null,
  preference: null,
  userBalance: null,
};

const slice = createSlice({
  name: 'user',
  initialState,
  reducers: {},
  extraReducers: (builder) =>
    builder
      .addCase(getUserInfoRequest.fulfilled, (state, { payload }) => {
        state.userInfo = payload.response;
      })
      .addCase(getUserRtbRequest.fulfilled, (state, { payload }) => {
        state.userRtb = payload.response;
      })
      .addCase(getUserPreference.fulfilled, (state, { payload }) => {
        state.preference = payload.response;
      })
      .addCase(getUserBalance.fulfilled, (state, { payload }) => {
        state.userBalance = payload.response;
      }),
});

export const UserReducer = slice.reducer;
export const UserActions = { getUserInfoRequest, getUserRtbRequest, getUserPreference, getUserBalance };

type Root = { user: UserState };

export const UserSelector = {
  getUserInfo: (state: Root) => state.user.userInfo,
  isLoading: (state: Root) => state.user.isLoading,
  getUserRtb: (state: Root) => state.user.userRtb,
  /** The one account that the whole app works with, as the platform names it. */
  getAccount: (state: Root) => state.user.userInfo?.preferredAccount,
  getPreference: (state: Root) => state.user.preference,
  getUserBalance: (state: Root) => state.user.userBalance,
  getAccountId: (state: Root) => state.user.userInfo?.preferredAccount?.accountId ?? 0,
};
