import { createSlice } from '@reduxjs/toolkit';
import { AttributesResponse } from '#/features/signin/state/balances';
import { createAsyncThunkWithCancelToken } from '#/services/action';
import { ToolkitActionConst } from '#/services/actionTypes';
import { MiddlewareSuffixURLConst } from '#/services/endpoints';
import { CommonErrorResponse } from '#/services/errors';
import { parseCommonErrorMessage } from '#/services/failureTexts';
import { HttpMethodConst, httpApiWithCancelToken, Service } from '#/services/http';
import { asSent, model, orNothing, trimmed } from '#/services/model';
import { fill, type Running } from '#/services/newestOnly';

export class SocialSymbolModel extends model({ symbol: trimmed() }) {
  static getObject(symbol?: string) {
    return SocialSymbolModel.of({ symbol });
  }
}

export class SocialSymbolResponse extends model(asSent<string>()('symbol', 'logo')) {}

const options = { parseFailureMessage: parseCommonErrorMessage };

const getAttributes = createAsyncThunkWithCancelToken(
  ToolkitActionConst.getAttributes,
  () =>
    httpApiWithCancelToken(HttpMethodConst.get, MiddlewareSuffixURLConst.getAttributes, {
      service: Service.middleware,
    }),
  orNothing(AttributesResponse),
  CommonErrorResponse,
  options,
);

const getSocialSymbol = createAsyncThunkWithCancelToken(
  ToolkitActionConst.getSocialSymbol,
  (request: SocialSymbolModel) =>
    httpApiWithCancelToken(HttpMethodConst.get, MiddlewareSuffixURLConst.getSocialSymbol, {
      service: Service.middleware,
      params: request.plainRequest,
    }),
  orNothing(SocialSymbolResponse),
  CommonErrorResponse,
  options,
);

interface MiddlewareState extends Running<'attributes' | 'socialSymbol'> {
  /** What the middleware allows and shows the person. */
  attributesInfo: AttributesResponse | null;
  socialSymbolInfo: SocialSymbolResponse | null;
}

const initialState: MiddlewareState = { running: {}, attributesInfo: null, socialSymbolInfo: null };

const slice = createSlice({
  name: 'middleware',
  initialState,
  reducers: {},
  extraReducers: (builder) => {
    fill(builder, 'attributes', getAttributes, {
      onAnswer: (state, attributes) => {
        state.attributesInfo = attributes;
      },
    });
    fill(builder, 'socialSymbol', getSocialSymbol, {
      onAnswer: (state, symbol) => {
        state.socialSymbolInfo = symbol;
      },
    });
  },
});

export const MiddlewareReducer = slice.reducer;
export const MiddlewareActions = { getAttributes, getSocialSymbol };
