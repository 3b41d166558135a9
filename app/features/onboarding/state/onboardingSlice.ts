import { createSlice } from '@reduxjs/toolkit';
import { createAsyncThunkWithCancelToken } from '#/services/action';
import { ToolkitActionConst } from '#/services/actionTypes';
import { APIOnboardingURLConst, QevAPISuffixURLConst } from '#/services/endpoints';
import { CommonErrorResponse } from '#/services/errors';
import { parseCommonErrorMessage, parseOnboardingMessage } from '#/services/failureTexts';
import { HttpMethodConst, httpApiWithCancelToken } from '#/services/http';
import { type ApplicationInfo, ApplicationResponse, CurrentUserAuthResponse } from './applicationAnswers';

const currentAuthUser = createAsyncThunkWithCancelToken(
  ToolkitActionConst.currentUser,
  () => httpApiWithCancelToken(HttpMethodConst.get, QevAPISuffixURLConst.currentUser),
  CurrentUserAuthResponse,
  CommonErrorResponse,
  { parseFailureMessage: parseCommonErrorMessage },
);

/** The person's applications, oldest first. */
const applicationListRequest = createAsyncThunkWithCancelToken(
  ToolkitActionConst.applicationList,
  () =>
    httpApiWithCancelToken(HttpMethodConst.post, APIOnboardingURLConst.applicationList, {
      data: {
        with: ['current_status', 'timestamps', 'documents.current_status.timestamps', 'form.translations'],
        order_by: { created_at: { direction: 'asc', priority: 1 } },
      },
    }),
  ApplicationResponse,
  CommonErrorResponse,
  { parseFailureMessage: parseOnboardingMessage },
);

export interface OnboardingState {
  isLoading: boolean;
  currentAuthUser?: CurrentUserAuthResponse;
  applicationList?: ApplicationInfo[];
}

const initialState: OnboardingState = { isLoading: false };

const slice = createSlice({
  name: 'onboarding',
  initialState,
  reducers: {},
  extraReducers: (builder) =>
    builder
      .addCase(currentAuthUser.fulfilled, (state, { payload }) => {
        state.currentAuthUser = payload.response;
      })
      .addCase(applicationListRequest.fulfilled, (state, { payload }) => {
        state.applicationList = payload.response.getData;
      }),
});

export const OnboardingReducer = slice.reducer;
export const OnboardingActions = { currentAuthUser, applicationListRequest };
