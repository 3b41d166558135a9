import { StringConst } from '#/localization/texts';
import { type Answer, type ClientRequest, HttpFailure, isCredentialRefused, send } from '#/services/client';
import { getProblemFromError, getProblemFromStatus, type Problem } from '#/services/problems';
import { refreshAccessTokenIfNeeded, servicesRenewal } from '#/services/refresh';
import { clearAuthTokens, currentSession } from '#/services/session';
import { type AuthTokens, correctServiceTime, getAuthTokens, setExpireFudgeSeconds } from '#/services/tokens';
import { AppConst } from '#/shell/config';
import { noteLostQuestion } from '#/shell/connection';
import { COMMON_VALUE, DEFAULT_VALUE, NO_CACHE_HEADERS } from '#/shell/constants';
import { customInspectorDisplay } from '#/shell/logger';
import { in200s, in400s } from '#/shell/status';
import { formatString } from '#/shell/text';
import { isPresentValue } from '#/shell/values';

export const HttpMethodConst = Object.freeze({
  get: 'get',
  post: 'post',
  put: 'put',
  patch: 'patch',
  delete: 'delete',
} as const);

/** What a body is, for the calls whose service has to be told. */
export const APIHeaders = Object.freeze({
  formData: { 'Content-Type': 'multipart/form-data' },
  formUrlencoded: { 'Content-Type': 'application/x-www-form-urlencoded' },
  json: { 'Content-Type': 'application/json' },
} as const);

interface ServiceAddress {
  baseURL: string;
  /** The field of the token record that proves who is calling, and what stands before it. */
  token?: keyof AuthTokens;
  prefix?: string;
}

const bearer = DEFAULT_VALUE.headerPrefix;

/** Where each service lives and which credential it takes. */
export const Service = Object.freeze({
  user: { baseURL: AppConst.apiUrl, token: 'accessToken', prefix: bearer },
  platform: { baseURL: AppConst.baseApiUrl, token: 'ssoPlatformToken', prefix: 'SessionId ' },
  middleware: { baseURL: AppConst.middleWareSdkApiUrl, token: 'middleWareAuthApiToken', prefix: bearer },
  pictures: { baseURL: AppConst.middleWareSdkApiUrl, token: 'middleWareAuthAccessToken', prefix: bearer },
  funding: { baseURL: AppConst.ksoFundsUrl, token: 'ssoPlatformToken', prefix: 'SessionId ' },
  reports: { baseURL: AppConst.taxReportsUrl, token: 'accessToken', prefix: bearer },
  /** Not the operator's own: it learns nothing about the person. */
  logos: { baseURL: COMMON_VALUE.vorozediImageUrl },
} as const) satisfies Record<string, ServiceAddress>;

export interface CallArguments {
  /** The user service, if not given. */
  service?: ServiceAddress;
  /** The body. */
  data?: unknown;
  /** The query. */
  params?: object;
  /** Values for the "{name}" places of the path. */
  paths?: Record<string, unknown>;
  /** The call takes no credential from the token record; one among its own headers goes out as given. */
  isUnauthorized?: boolean;
  setting?: {
    headers?: Record<string, string>;
    responseType?: 'blob' | 'text' | 'json';
  };
}

/** What became of a call, whatever became of it. */
export interface NormalizedResponse<Data = unknown> {
  duration: number;
  problem: Problem;
  originalError: { message?: string };
  ok: boolean;
  status?: number;
  headers?: unknown;
  config?: unknown;
  data: Data;
  originalResponse: unknown;
  /**
   * The service said no, or the call never left: nothing was done, and it may be sent again. Whatever else went wrong,
   * the service may have done what it was asked for.
   */
  isRefused: boolean;
  /** This answer is the one that ended the session. */
  endedSession: boolean;
}

export type RequestFunction = (signal?: AbortSignal) => Promise<NormalizedResponse>;

/** It didn't leave, or was refused the first time. */
const cancelled = () =>
  Object.assign(new HttpFailure(StringConst.ApiError.cancel), { isCancelled: true, isUnsent: true });

function withCredential(request: ClientRequest, { token, prefix }: ServiceAddress): ClientRequest {
  if (!token) return request;
  const credential = `${prefix}${getAuthTokens()?.[token] ?? ''}`;
  return { ...request, headers: { ...request.headers, [DEFAULT_VALUE.header]: credential } };
}

async function usableTokens() {
  const { accessToken, refreshToken } = getAuthTokens() ?? {};
  if (!accessToken && !refreshToken) return;
  try {
    await refreshAccessTokenIfNeeded();
  } catch (error) {
    const msg = error instanceof Error ? error.message : String(error);
    const failure = new HttpFailure(formatString(StringConst.ApiError.refreshAccessToken, { msg }));
    throw Object.assign(failure, { isUnsent: true });
  }
}

/**
 * Sends a call with the credential that the record holds once no refresh is needed or running. A call that is refused
 * all the same goes out a second time, with what the record holds by then; that answer is final. A call never leaves
 * with the credential of a later session than its own.
 */
async function sendAuthorised(
  request: ClientRequest,
  service: ServiceAddress,
  session: number,
): Promise<Answer> {
  setExpireFudgeSeconds(DEFAULT_VALUE.expireFudge);
  const attempt = async () => {
    await usableTokens();
    if (session !== currentSession()) throw cancelled();
    return send(withCredential(request, service));
  };
  const askedAt = Date.now();
  try {
    const answer = await attempt();
    correctServiceTime(answer.headers, askedAt);
    return answer;
  } catch (failure) {
    if (!isCredentialRefused(failure)) throw failure;
    correctServiceTime(failure.response?.headers, askedAt);
    await servicesRenewal();
    return attempt();
  }
}

/** A gateway's page in place of an answer doesn't tell how far the call has come. */
const isRefusal = ({ status, data }: Answer) =>
  DEFAULT_VALUE.statusCodes.includes(status) || (in400s(status) && typeof data === 'object' && data !== null);

interface Origin {
  startedAt: number;
  /** The session that the call belongs to. */
  session: number;
  /** It went out with the person's credential: only then a refusal says that the session is over. */
  isPersonal: boolean;
}

/** Turns an answer or a failure into the one form that callers know. */
export function convertHttpResponse(
  { startedAt, session, isPersonal }: Origin,
  outcome: Answer | HttpFailure,
): NormalizedResponse {
  const failure = outcome instanceof HttpFailure ? outcome : undefined;
  const answer = failure ? failure.response : (outcome as Answer);
  const status = answer?.status;
  const reason = (answer?.data as { error?: unknown } | null | undefined)?.error ?? failure?.message;

  const endedSession =
    isPersonal && DEFAULT_VALUE.statusCodes.includes(status ?? 0) && session === currentSession();
  if (endedSession) clearAuthTokens();

  const duration = Date.now() - startedAt;
  customInspectorDisplay('HTTP', 'RESPONSE', { status, duration });
  return {
    duration,
    problem: failure ? getProblemFromError(failure) : getProblemFromStatus(status),
    originalError: failure ? { message: typeof reason === 'string' ? reason : undefined } : {},
    ok: in200s(status ?? 0),
    status,
    headers: answer?.headers,
    config: answer?.config,
    data: answer?.data,
    originalResponse: outcome,
    isRefused: Boolean(failure && (failure.isUnsent || (answer && isRefusal(answer)))),
    endedSession,
  };
}

const bodyMethods: readonly string[] = [HttpMethodConst.post, HttpMethodConst.put, HttpMethodConst.patch];

function payloadOf(method: string, { data, params }: CallArguments): Pick<ClientRequest, 'data' | 'params'> {
  if (!bodyMethods.includes(method) && isPresentValue(params)) return { params };
  return data instanceof FormData || isPresentValue(data) ? { data } : {};
}

/** What comes from outside stays one piece of the address that it is put into. */
const encoded = (values: Record<string, unknown>) =>
  Object.fromEntries(
    Object.entries(values).map(([name, value]) => [name, encodeURIComponent(String(value ?? ''))]),
  );

/** Prepares a server call. What it gives sends the call and always resolves, whatever happens to it. */
export function httpApiWithCancelToken(
  method: keyof typeof HttpMethodConst,
  path: string,
  args: CallArguments = {},
): RequestFunction {
  const { service = Service.user, paths, isUnauthorized = false, setting } = args;
  return async (signal) => {
    const hasOwnCredential = Object.keys(setting?.headers ?? {}).some(
      (name) => name.toLowerCase() === DEFAULT_VALUE.header.toLowerCase(),
    );
    const origin: Origin = {
      startedAt: Date.now(),
      session: currentSession(),
      // What a screen still asks for when its owner has left carries nothing.
      isPersonal: hasOwnCredential || (!isUnauthorized && 'token' in service && Boolean(getAuthTokens())),
    };
    const isFresh = !isUnauthorized || path.startsWith('qev/api/v1/auth/');
    const payload = payloadOf(method, args);
    const address = paths ? formatString(path, encoded(paths)) : path;
    const request: ClientRequest = {
      ...setting,
      ...payload,
      method,
      baseURL: service.baseURL,
      url: payload.params ? address.replace(/\?$/, '') : address,
      headers: { ...(isFresh && NO_CACHE_HEADERS), ...setting?.headers },
      signal,
    };
    // Bodies and headers hold passwords and tokens.
    customInspectorDisplay('HTTP', 'REQUEST', { method, baseURL: service.baseURL, path });
    const ask = () => sendAuthorised(request, service, origin.session);
    try {
      return convertHttpResponse(origin, await (isUnauthorized ? send(request) : ask()));
    } catch (error) {
      const failure = error instanceof HttpFailure ? error : new HttpFailure(String(error));
      const isLost = !failure.response && !failure.isCancelled;
      // What only asks may be asked again. Other people's services may be out of reach for good.
      if (isLost && method === HttpMethodConst.get && !isUnauthorized && origin.isPersonal)
        noteLostQuestion(address, () =>
          ask().then(
            () => true,
            ({ response }) => Boolean(response),
          ),
        );
      return convertHttpResponse(origin, failure);
    }
  };
}
