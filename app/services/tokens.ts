import { jwtDecode } from 'jwt-decode';
import { StringConst } from '#/localization/texts';
import { AppConst } from '#/shell/config';
import { logger } from '#/shell/logger';
import { storage } from '#/shell/storage';
import { formatString } from '#/shell/text';

/** Everything that the services gave the person who is signed in. */
export interface AuthTokens {
  /** The user service's tokens, with their ends in epoch seconds. */
  accessToken: string;
  refreshToken: string;
  accessExpiresAt: number;
  refreshExpiresAt: number;
  /** Issued by the user service, exchanged for the platform's session. */
  harrowenAuthenticationToken: string;
  /** The session id of the brokerage platform and the funding service. */
  ssoPlatformToken: string;
  middleWareAuthApiToken: string;
  middleWareAuthAccessToken: string;
  middleWareAuthRefreshToken: string;
  middleWareAuthAssetsToken: string;
  /** By how many milliseconds the services' clock is ahead of the phone's, which may show any time at all. */
  clockDifference?: number;
  /** The branch of the application that the person fills in: their tokens are good for it alone. */
  branch?: string;
  /** The user service's tokens are new, but not yet all that the platform and the middleware gave: the next check asks. */
  servicesAreDue?: boolean;
}

export const STORAGE_KEY = `auth-tokens-${AppConst.environment}`;

export const blankTokens = (): AuthTokens => ({
  accessToken: '',
  refreshToken: '',
  accessExpiresAt: 0,
  refreshExpiresAt: 0,
  harrowenAuthenticationToken: '',
  ssoPlatformToken: '',
  middleWareAuthApiToken: '',
  middleWareAuthAccessToken: '',
  middleWareAuthRefreshToken: '',
  middleWareAuthAssetsToken: '',
});

let endSession = () => {};
/** Registers how a session ends whose record can't be read. */
export const onUnreadableTokens = (task: () => void) => {
  endSession = task;
};

/** The record of whoever is signed in. One that can't be read is none, and its session has ended by then. */
export function getAuthTokens(): AuthTokens | undefined {
  const text = storage.getString(STORAGE_KEY);
  if (!text) return undefined;
  try {
    return JSON.parse(text);
  } catch {
    logger.e(formatString(StringConst.ApiError.invalidAuthToken));
    endSession();
    return undefined;
  }
}

export const setAuthTokens = (tokens: AuthTokens) => storage.set(STORAGE_KEY, JSON.stringify(tokens));
export const deleteAuthTokens = () => storage.remove(STORAGE_KEY);

export const getToken = <Field extends keyof AuthTokens>(field: Field) => getAuthTokens()?.[field];
export const getAccessToken = () => getToken('accessToken');
export const getRefreshToken = () => getToken('refreshToken');
export const isLoggedIn = () => Boolean(getRefreshToken());

/**
 * The time by the services' clock, in milliseconds. Every end of a session is written and compared in it.
 */
export const getServiceTime = () => Date.now() + (getAuthTokens()?.clockDifference ?? 0);

/** What an answer with new tokens tells of the services' clock, if it names both when they end and in how long. */
export function clockDifferenceIn(given: { access_expires_at?: unknown; expires_in?: unknown }) {
  const end = Number(given.access_expires_at);
  const difference = (end - Number(given.expires_in)) * 1000 - Date.now();
  return Number.isFinite(difference) && end && given.expires_in ? { clockDifference: difference } : {};
}

/** Answers name whole seconds, and the services' clocks differ a little. */
const TOLERANCE = 5000;

/**
 * A phone's clock may be set at any time. An answer was sent after it was asked for, and before now: where it says
 * otherwise, it puts the difference right. An app that slept meanwhile has just had a long wait.
 */
export function correctServiceTime(headers: unknown, askedAt: number) {
  // A cache that stands in between says how old its answer is.
  const { date = '', age = 0 } = (headers ?? {}) as { date?: string; age?: string };
  const sentAt = Date.parse(date) + Number(age) * 1000;
  const tokens = getAuthTokens();
  if (!sentAt || !tokens) return;
  const shown = sentAt - (tokens.clockDifference ?? 0);
  if (shown < askedAt - TOLERANCE || shown > Date.now() + TOLERANCE)
    updateAuthTokens({ clockDifference: sentAt - Date.now() });
}

/** Writes some fields of the record and keeps the others. */
export const updateAuthTokens = (fields: Partial<AuthTokens>) =>
  setAuthTokens({ ...(getAuthTokens() ?? blankTokens()), ...fields });

/** Seconds before its end at which a token counts as expired: few until the first call has gone out, then two minutes. */
let expiryMargin = 10;
export const setExpireFudgeSeconds = (seconds: number) => {
  expiryMargin = seconds;
};

/** The end that a web token names itself, in epoch seconds; any other token names none. */
export function getTimestampFromToken(token: string) {
  try {
    return jwtDecode(token).exp;
  } catch {
    return undefined;
  }
}

/** Seconds left; a token whose end nobody told lasts for ever. */
export function getExpiresIn(token: string): number {
  const record = getAuthTokens();
  const known = record?.accessToken === token ? record.accessExpiresAt : 0;
  const end = known || getTimestampFromToken(token);
  return end ? end - getServiceTime() / 1000 : Number.POSITIVE_INFINITY;
}

const endsWithin = (token: string | undefined, margin: number) => !token || !(getExpiresIn(token) > margin);

export const isTokenExpired = (token?: string) => endsWithin(token, expiryMargin);
/** The refresh token is used to its last second. */
export const isTokenHardExpired = (token?: string) => endsWithin(token, 0);
