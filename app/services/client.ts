import axios, { type AxiosRequestConfig, isAxiosError, isCancel } from 'axios';
import { StringConst } from '#/localization/texts';
import { DEFAULT_VALUE } from '#/shell/constants';

/** A call that got no answer, or one whose status is not a success. */
export class HttpFailure extends Error {
  isCancelled = false;
  /** Why there is no answer; absent when there is one. */
  code?: string;
  response?: Answer;
  /** The call never left the device. */
  isUnsent = false;
}

export interface Answer {
  status: number;
  headers: unknown;
  data: unknown;
  config: unknown;
}

export type ClientRequest = AxiosRequestConfig;

/** No call waits longer than this for its answer. */
const TIME_LIMIT = 20_000;

export const client = axios.create({ timeout: TIME_LIMIT });

/** Sends a request; every failure arrives as an `HttpFailure`. */
export async function send(request: ClientRequest): Promise<Answer> {
  try {
    return await client.request(request);
  } catch (error) {
    const failure = new HttpFailure();
    if (isCancel(error)) {
      failure.isCancelled = true;
      failure.message = StringConst.ApiError.cancel;
    } else if (isAxiosError(error) && error.response) {
      failure.response = error.response;
    } else if (isAxiosError(error)) {
      failure.code = error.code;
      // The one wording that the app tells a missing network by; the others are left to its own texts.
      if (error.code === 'ERR_NETWORK') failure.message = 'Network Error';
    } else {
      failure.message = error instanceof Error ? error.message : '';
    }
    throw failure;
  }
}

/** The server no longer takes the credential that the call came with. */
export function isRefused(failure: unknown): failure is HttpFailure {
  if (!(failure instanceof HttpFailure) || !failure.response) return false;
  const { status, data } = failure.response;
  const message = (data as { message?: unknown } | null)?.message;
  return DEFAULT_VALUE.statusCodes.includes(status) || message === DEFAULT_VALUE.messageText;
}
