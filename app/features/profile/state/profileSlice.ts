import { createSlice } from '@reduxjs/toolkit';
import { createAsyncThunkWithCancelToken } from '#/services/action';
import { ToolkitActionConst } from '#/services/actionTypes';
import { HarrowanSuffixURLConst, MiddlewareSuffixURLConst } from '#/services/endpoints';
import { parseErrorResponse } from '#/services/failureTexts';
import { APIHeaders, HttpMethodConst, httpApiWithCancelToken, Service } from '#/services/http';
import { plainText } from '#/services/model';
import { fill, type Running } from '#/services/newestOnly';
import { ErrorResponse } from '#/services/responses';
import { PersonalInfo, type ProfileImageModel } from './personalInfo';

const options = { parseFailureMessage: parseErrorResponse };

const getPersonalInfoRequest = createAsyncThunkWithCancelToken(
  ToolkitActionConst.getPersonalInfo,
  () =>
    httpApiWithCancelToken(HttpMethodConst.get, HarrowanSuffixURLConst.getPersonalInfo, {
      service: Service.platform,
    }),
  PersonalInfo,
  ErrorResponse,
  options,
);

const updateProfileImageRequest = createAsyncThunkWithCancelToken(
  ToolkitActionConst.updateProfileImage,
  (request: ProfileImageModel) => async (signal?: AbortSignal) =>
    httpApiWithCancelToken(
      HttpMethodConst.post,
      `${MiddlewareSuffixURLConst.avatarProfileUserImageUpdate}/{UserId}`,
      {
        service: Service.pictures,
        paths: { UserId: request.getUserId },
        data: await request.fileRequest(),
        setting: { headers: APIHeaders.formData, responseType: 'text' },
      },
    )(signal),
  plainText,
  ErrorResponse,
  options,
);

export interface ProfileState extends Running<'personalInfo' | 'upload'> {
  personalInfo?: PersonalInfo;
  /** A picture has been uploaded, and nobody has told the person yet. */
  profileImageUpload: boolean;
}

const initialState: ProfileState = { running: {}, profileImageUpload: false };

const setUploaded = (isUploaded: boolean) => (state: { profileImageUpload: boolean }) => {
  state.profileImageUpload = isUploaded;
};

const slice = createSlice({
  name: 'profile',
  initialState,
  reducers: { resetProfileImageUpload: setUploaded(false) },
  extraReducers: (builder) => {
    fill(builder, 'personalInfo', getPersonalInfoRequest, {
      onAnswer: (state, info) => {
        state.personalInfo = info;
      },
    });
    fill(builder, 'upload', updateProfileImageRequest, {
      onStart: setUploaded(false),
      onAnswer: setUploaded(true),
    });
  },
});

export const ProfileReducer = slice.reducer;
export const ProfileActions = { ...slice.actions, getPersonalInfoRequest, updateProfileImageRequest };

type Root = { profile: ProfileState };

const nobody = new PersonalInfo();

export const ProfileSelectors = {
  getPersonalInfo: (state: Root) => state.profile.personalInfo ?? nobody,
  /** Whether a picture is being uploaded. */
  isLoading: (state: Root) => Boolean(state.profile.running.upload),
  getProfileImageUploadResponse: (state: Root) => state.profile.profileImageUpload,
};
