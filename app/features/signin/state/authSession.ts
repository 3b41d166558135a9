import type { Middleware } from '@reduxjs/toolkit';
import { clearAuthTokens, startNewSession } from '#/services/session';
import { getStorage } from '#/services/store';
import {
  clockDifferenceIn,
  deleteAuthTokens,
  getServiceTime,
  isLoggedIn,
  updateAuthTokens,
} from '#/services/tokens';
import { isConnected } from '#/shell/connection';
import { getStorageString, setStorageString } from '#/shell/storage';
import type { UserResponse } from './answers';
import {
  harrowanAuthToken,
  logoutRequest,
  middlewareAuthenticateToken,
  qevLogoutRequest,
  signInRequest,
  ssoPlatformToken,
} from './authCalls';

/** A session lasts fifteen days from its first sign-in, however often it is renewed. */
const LONGEST_SESSION = 15 * 24 * 60 * 60 * 1000;

function keepTokens(answer: UserResponse) {
  const { access_token, refresh_token, access_expires_at, refresh_expires_at } = answer.getTokens;
  updateAuthTokens({
    accessToken: access_token ?? '',
    refreshToken: refresh_token ?? '',
    accessExpiresAt: access_expires_at ?? 0,
    refreshExpiresAt: refresh_expires_at ?? 0,
    ...clockDifferenceIn(answer.getTokens),
  });
  const end = Number(getStorageString('absoluteLogoutAt', '0')) || getServiceTime() + LONGEST_SESSION;
  setStorageString('absoluteLogoutAt', String(end));
  setStorageString('tokenExpiry', String((refresh_expires_at ?? 0) * 1000));
}

/** The person whose session this is; the store forgets them as soon as a sign-in starts. */
let owner = '';

/**
 * What the answers of the sign-in calls do to the session: tokens are kept before the slices hear of an answer,
 * and the session ends after they have heard of a refusal.
 */
export const authSession: Middleware = () => (next) => (action) => {
  if (signInRequest.pending.match(action)) {
    owner = String(getStorage()?.auth.user?.id ?? '');
    // A sign-in that was cut off, since the app was closed, leaves a session of which nobody knows whose it is.
    if (!owner && isLoggedIn()) startNewSession();
  }
  if (signInRequest.fulfilled.match(action)) {
    const { response } = action.payload;
    if (owner) startNewSession(owner === response.getAuthUser.getAuthUserId);
    keepTokens(response);
  } else if (harrowanAuthToken.fulfilled.match(action)) {
    updateAuthTokens({ harrowenAuthenticationToken: action.payload.response.getAuthTokens });
  } else if (ssoPlatformToken.fulfilled.match(action)) {
    updateAuthTokens({ ssoPlatformToken: action.payload.response.getsessionIdTokens });
  } else if (middlewareAuthenticateToken.fulfilled.match(action)) {
    const { response } = action.payload;
    updateAuthTokens({
      middleWareAuthApiToken: response.getMiddleAuthApiToken,
      middleWareAuthAccessToken: response.getMiddleAuthAccessToken,
      middleWareAuthRefreshToken: response.getMiddleAuthRefreshToken,
      middleWareAuthAssetsToken: response.getMiddleAuthAssetsToken,
    });
  }

  const result = next(action);

  if (logoutRequest.fulfilled.match(action)) deleteAuthTokens();

  const hasFailed =
    (signInRequest.rejected.match(action) && !action.meta.aborted) ||
    middlewareAuthenticateToken.rejected.match(action);
  // What fails for want of a connection says nothing about the session.
  if ((hasFailed && isConnected()) || qevLogoutRequest.fulfilled.match(action)) clearAuthTokens();
  return result;
};
