import { createAsyncThunk } from '@reduxjs/toolkit';
import { StringConst } from '#/localization/texts';
import { createAsyncThunkWithCancelToken } from '#/services/action';
import { ToolkitActionConst } from '#/services/actionTypes';
import { HarrowanSuffixURLConst, MiddlewareSuffixURLConst, QevAPISuffixURLConst } from '#/services/endpoints';
import { QevAuthApiErrorCodes } from '#/services/errorCodes';
import { CommonErrorResponse } from '#/services/errors';
import { parseCommonErrorMessage, parseErrorResponse, specificErrors } from '#/services/failureTexts';
import { HttpMethodConst, httpApiWithCancelToken, type NormalizedResponse, Service } from '#/services/http';
import { orNothing } from '#/services/model';
import { middlewareHeaders, refreshForBranch } from '#/services/refresh';
import { BaseResponse, ErrorResponse } from '#/services/responses';
import { getAccessToken } from '#/services/tokens';
import { AppConst } from '#/shell/config';
import { DEFAULT_VALUE, NO_CACHE_HEADERS } from '#/shell/constants';
import {
  AppForceUpdateResponse,
  AuthenticationTokenResponse,
  ForgotResponse,
  MiddleWareAuthenticateTokenResponse,
  RegisterResponse,
  SsoPlatformTokenResponse,
  UserFirstLoginResponse,
  UserFirstLoginUpdateResponse,
  UserResponse,
} from './answers';
import type {
  CreateAccountFormModel,
  ForgotPasswordFormModel,
  OtpRequestModel,
  ResetPasswordFormModel,
  SignInFormModel,
  UserSettings,
} from './requests';

const { get, post, put } = HttpMethodConst;
const { ApiError } = StringConst;

/** Credentials that a call is given by its caller go out as they are. */
const given = (authorization: string) => ({
  isUnauthorized: true,
  setting: { headers: { ...NO_CACHE_HEADERS, authorization } },
});
const bearer = (token: string) => given(DEFAULT_VALUE.headerPrefix + token);
const firm = () => ({ isUnauthorized: true, setting: { headers: { firm: AppConst.firm } } });

function signInFailure(failure: NormalizedResponse<CommonErrorResponse>): string {
  if (!failure.data.getCommonError().length) return parseCommonErrorMessage(failure);
  const isLocked = failure.data.firstCode === QevAuthApiErrorCodes.ReachedRequestsLimit;
  return isLocked ? ApiError.maximumReachedLogin : ApiError.invalidLoginCredential;
}

export const signInRequest = createAsyncThunkWithCancelToken(
  ToolkitActionConst.signIn,
  (request: SignInFormModel) =>
    httpApiWithCancelToken(post, QevAPISuffixURLConst.signIn, { data: request.plainRequest, ...firm() }),
  UserResponse,
  CommonErrorResponse,
  {
    parseFailureMessage: signInFailure,
    isComplete: ({ getTokens }) => Boolean(getTokens.access_token),
  },
);

export const signUpRequest = createAsyncThunkWithCancelToken(
  ToolkitActionConst.signUp,
  (request: CreateAccountFormModel) =>
    httpApiWithCancelToken(post, QevAPISuffixURLConst.signUp, {
      data: request.plainRequest,
      isUnauthorized: true,
      setting: { headers: { branch: request.taxResidency ?? '' } },
    }),
  orNothing(RegisterResponse),
  CommonErrorResponse,
  { parseFailureMessage: parseCommonErrorMessage },
);

export const forgotPasswordRequest = createAsyncThunkWithCancelToken(
  ToolkitActionConst.forgotPassword,
  (request: ForgotPasswordFormModel) =>
    httpApiWithCancelToken(put, QevAPISuffixURLConst.forgotPassword, {
      data: request.plainRequest,
      ...firm(),
    }),
  orNothing(ForgotResponse),
  CommonErrorResponse,
  { parseFailureMessage: parseCommonErrorMessage },
);

export const resetPasswordRequest = createAsyncThunkWithCancelToken(
  ToolkitActionConst.resetPassword,
  (request: ResetPasswordFormModel) =>
    httpApiWithCancelToken(put, QevAPISuffixURLConst.resetPassword, {
      data: request.plainRequest,
      ...firm(),
    }),
  orNothing(ForgotResponse),
  CommonErrorResponse,
  { parseFailureMessage: parseCommonErrorMessage },
);

/** The platform's token for the bearer of this access token. Its caller decides what a refusal means. */
export const harrowanAuthToken = createAsyncThunkWithCancelToken(
  ToolkitActionConst.harrowanAuthToken,
  (accessToken: string) =>
    httpApiWithCancelToken(post, QevAPISuffixURLConst.harrowanAuthToken, bearer(accessToken)),
  AuthenticationTokenResponse,
  CommonErrorResponse,
  {
    isShowFailureToast: false,
    isAskedAgain: true,
    isComplete: ({ getAuthTokens }) => Boolean(getAuthTokens),
  },
);

export const ssoPlatformToken = createAsyncThunkWithCancelToken(
  ToolkitActionConst.ssoPlatform,
  (token: string) =>
    httpApiWithCancelToken(post, HarrowanSuffixURLConst.ssoPlatform, {
      service: Service.platform,
      isUnauthorized: true,
      data: { token, platform: 'qev' },
    }),
  SsoPlatformTokenResponse,
  CommonErrorResponse,
  {
    parseFailureMessage: parseCommonErrorMessage,
    isAskedAgain: true,
    isComplete: ({ getsessionIdTokens }) => Boolean(getsessionIdTokens),
  },
);

export const middlewareAuthenticateToken = createAsyncThunkWithCancelToken(
  ToolkitActionConst.middleWareAuthenticate,
  (platformSession: string) =>
    httpApiWithCancelToken(post, MiddlewareSuffixURLConst.middleWareAuthenticate, {
      service: Service.middleware,
      isUnauthorized: true,
      setting: { headers: middlewareHeaders(platformSession) },
    }),
  MiddleWareAuthenticateTokenResponse,
  CommonErrorResponse,
  {
    parseFailureMessage: parseCommonErrorMessage,
    isAskedAgain: true,
    isComplete: ({ apiToken }) => Boolean(apiToken),
  },
);

export const userSettings = createAsyncThunkWithCancelToken(
  ToolkitActionConst.userSettings,
  (request: UserSettings) =>
    httpApiWithCancelToken(put, QevAPISuffixURLConst.userSettings, { data: request.plainRequest }),
  orNothing(BaseResponse),
  CommonErrorResponse,
  { parseFailureMessage: specificErrors },
);

export const otpRequest = createAsyncThunkWithCancelToken(
  ToolkitActionConst.otpRequest,
  (request: OtpRequestModel) =>
    httpApiWithCancelToken(post, QevAPISuffixURLConst.otpRequest, { data: request.plainRequest }),
  orNothing(BaseResponse),
  CommonErrorResponse,
  { parseFailureMessage: parseCommonErrorMessage },
);

/** New tokens for the branch of an application. The session's own refresh sees to it, since a token can be spent only once. */
export const refreshToken = createAsyncThunk(ToolkitActionConst.refreshToken, (branch: string) =>
  refreshForBranch(branch),
);

export const userFirstLoginFetch = createAsyncThunkWithCancelToken(
  ToolkitActionConst.userFirstTimeLogin,
  () => httpApiWithCancelToken(get, QevAPISuffixURLConst.userFirstTimeLogin),
  UserFirstLoginResponse,
  CommonErrorResponse,
  {
    parseFailureMessage: parseCommonErrorMessage,
    isAskedAgain: true,
    // An answer may leave out whether it is the first, but has to say something.
    isComplete: ({ data, status }) => Boolean(data || status),
  },
);

export const userFirstTimeLoginUpdate = createAsyncThunkWithCancelToken(
  ToolkitActionConst.userFirstTimeLoginUpdate,
  () => httpApiWithCancelToken(post, QevAPISuffixURLConst.userFirstTimeLoginUpdate),
  orNothing(UserFirstLoginUpdateResponse),
  CommonErrorResponse,
  { parseFailureMessage: parseCommonErrorMessage },
);

export const appForceUpdateRequest = createAsyncThunkWithCancelToken(
  ToolkitActionConst.appUpdate,
  (branch?: string) =>
    httpApiWithCancelToken(get, QevAPISuffixURLConst.appUpdateFetch, {
      setting: { headers: { firm: AppConst.firm, branch: branch || AppConst.branchIdRI } },
    }),
  orNothing(AppForceUpdateResponse),
  CommonErrorResponse,
  { parseFailureMessage: specificErrors, isAskedAgain: true },
);

// Signing out at the services. They are sent before the session ends on the device, which waits for none of them: what
// they bring back belongs to that session and touches no later one. Only their failures are told, on the sign-in screen.
const farewell = { parseFailureMessage: parseErrorResponse, isToldAfterSession: true };

export const logoutRequest = createAsyncThunkWithCancelToken(
  ToolkitActionConst.logout,
  (platformSession: string) =>
    httpApiWithCancelToken(get, HarrowanSuffixURLConst.logout, {
      service: Service.platform,
      ...given(`SessionId ${platformSession}`),
    }),
  orNothing(BaseResponse),
  ErrorResponse,
  farewell,
);

export const qevLogoutRequest = createAsyncThunkWithCancelToken(
  ToolkitActionConst.qevLogout,
  (token: string) =>
    httpApiWithCancelToken('delete', QevAPISuffixURLConst.qevLogout, {
      data: { refresh_token: token },
      // The session may end as soon as this is on its way.
      ...bearer(getAccessToken() ?? ''),
    }),
  orNothing(BaseResponse),
  ErrorResponse,
  farewell,
);

export const middlewareLogoutRequest = createAsyncThunkWithCancelToken(
  ToolkitActionConst.middlewareLogout,
  (apiToken: string) =>
    httpApiWithCancelToken(post, MiddlewareSuffixURLConst.middlewareLogout, {
      service: Service.middleware,
      ...bearer(apiToken),
    }),
  orNothing(BaseResponse),
  ErrorResponse,
  farewell,
);
