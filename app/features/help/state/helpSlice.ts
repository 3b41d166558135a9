import { createSlice } from '@reduxjs/toolkit';
import { createAsyncThunkWithCancelToken } from '#/services/action';
import { ToolkitActionConst } from '#/services/actionTypes';
import { APISuffixURLConst } from '#/services/endpoints';
import { parseErrorResponse } from '#/services/failureTexts';
import { HttpMethodConst, httpApiWithCancelToken } from '#/services/http';
import { list, model, text } from '#/services/model';
import { fill, type Running } from '#/services/newestOnly';
import { BaseResponse, ErrorResponse } from '#/services/responses';

/** A question that is often asked. Its answer is HTML. */
export class FAQ extends model({ id: text(), question: text(), answer: text() }) {}

export class FaqResponse extends model({ data: list(() => FAQ).needed() }, BaseResponse) {}

const getFAQListRequest = createAsyncThunkWithCancelToken(
  ToolkitActionConst.getFaq,
  () => httpApiWithCancelToken(HttpMethodConst.get, APISuffixURLConst.getFaq, { isUnauthorized: true }),
  FaqResponse,
  ErrorResponse,
  { parseFailureMessage: parseErrorResponse },
);

interface HelpState extends Running<'faqs'> {
  faqList?: FAQ[];
}

const initialState: HelpState = { running: {} };

const slice = createSlice({
  name: 'help',
  initialState,
  reducers: {},
  extraReducers: (builder) =>
    fill(builder, 'faqs', getFAQListRequest, {
      onAnswer: (state, { data }) => {
        state.faqList = data;
      },
    }),
});

export const HelpReducer = slice.reducer;
export const HelpActions = { getFAQListRequest };

type Root = { help: HelpState };
const none: readonly FAQ[] = [];

export const HelpSelectors = {
  getFaqList: ({ help }: Root) => help.faqList ?? none,
  getIsFaqLoading: ({ help }: Root) => Boolean(help.running.faqs),
};
