/*
 * Describes how notifications are requested, parsed and kept in the store. A page number becomes a
 * form model, is posted by the thunk, comes back as a `NotificationResponse`, and its list lands
 * in the state through `fill`. What the screens read is separate from that: `getNotifications`
 * returns the built-in examples and doesn't look at the state.
 */
import { createSlice } from '@reduxjs/toolkit';
import { createAsyncThunkWithCancelToken } from '#/services/action';
import { ToolkitActionConst } from '#/services/actionTypes';
import { APISuffixURLConst } from '#/services/endpoints';
import { parseErrorResponse } from '#/services/failureTexts';
import { APIHeaders, HttpMethodConst, httpApiWithCancelToken } from '#/services/http';
import { flag, list, model, text, trimmed } from '#/services/model';
import { fill, type Running } from '#/services/newestOnly';
import { BaseResponse, ErrorResponse } from '#/services/responses';
import { notificationList } from './notificationList';

/**
 * Read through getters named after the fields, such as `getTitle`.
 */
export class Notification extends model({
  /** How long ago, in words: "2h". */
  date: text(),
  title: text(),
  description: text(),
  category: text(),
  isRead: flag(),
}) {}

export class NotificationResponse extends model(
  {
    data: list(() => Notification)
      .or([])
      .needed(),
  },
  BaseResponse,
) {}

export class NotificationFormModel extends model({ pageNo: trimmed('page_no') }) {
  static getObject(pageNo?: number) {
    // Page 2 is sent as "2". The `?.` leaves a missing page undefined instead of making it the
    // text "undefined".
    return NotificationFormModel.of({ pageNo: pageNo?.toString() });
  }
}

const getNotificationInfoRequest = createAsyncThunkWithCancelToken(
  ToolkitActionConst.getNotifications,
  (request: NotificationFormModel) =>
    httpApiWithCancelToken(HttpMethodConst.post, APISuffixURLConst.notifications, {
      data: request.plainRequest,
      setting: { headers: APIHeaders.formUrlencoded },
    }),
  NotificationResponse,
  ErrorResponse,
  { parseFailureMessage: parseErrorResponse },
);

/**
 * The name in `Running` must be the one given to `fill`, since `isLoading` looks it up under
 * `running`.
 */
interface NotificationState extends Running<'list'> {
  /** The page that was loaded last. */
  list?: Notification[];
}

const initialState: NotificationState = { running: {} };

const slice = createSlice({
  name: 'Notification',
  initialState,
  reducers: {},
  extraReducers: (builder) =>
    fill(builder, 'list', getNotificationInfoRequest, {
      // Replaces the list and doesn't add to it: after page 2, page 1 is gone.
      onAnswer: (state, { data }) => {
        state.list = data;
      },
    }),
});

export const NotificationReducer = slice.reducer;
export const NotificationActions = { getNotificationInfoRequest };

/**
 * The reducer has to be mounted as `notification`, in small letters, unlike the slice's own name.
 */
type Root = { notification: NotificationState };
/**
 * Made once, so the selector returns the same array each time. A new one per call would look like
 * a change to `useSelector` and draw the list again.
 */
const examples = Notification.withInitList(notificationList);

export const NotificationSelectors = {
  isLoading: ({ notification }: Root) => Boolean(notification.running.list),
  /** Examples, until the service has something to tell. */
  getNotifications: (): readonly Notification[] => examples,
};
