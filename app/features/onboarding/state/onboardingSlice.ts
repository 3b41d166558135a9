import { createSlice } from '@reduxjs/toolkit';
import { createAsyncThunkWithCancelToken } from '#/services/action';
import { ToolkitActionConst } from '#/services/actionTypes';
import { APIOnboardingURLConst, QevAPISuffixURLConst } from '#/services/endpoints';
import { CommonErrorResponse } from '#/services/errors';
import { parseCommonErrorMessage, parseOnboardingMessage } from '#/services/failureTexts';
import { HttpMethodConst, httpApiWithCancelToken } from '#/services/http';
import { fill, type Running } from '#/services/newestOnly';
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

export interface OnboardingState extends Running<'currentUser' | 'applications'> {
  isLoading: boolean;
  currentAuthUser?: CurrentUserAuthResponse;
  applicationList?: ApplicationInfo[];
}

const initialState: OnboardingState = { running: {}, isLoading: false };

const slice = createSlice({
  name: 'onboarding',
  initialState,
  reducers: {},
  extraReducers: (builder) => {
    fill(builder, 'currentUser', currentAuthUser, {
      onAnswer: (state, user) => {
        state.currentAuthUser = user;
      },
    });
    fill(builder, 'applications', applicationListRequest, {
      onAnswer: (state, { getData }) => {
        state.applicationList = getData;
      },
    });
  },
});

export const OnboardingReducer = slice.reducer;
export const OnboardingActions = { currentAuthUser, applicationListRequest };
