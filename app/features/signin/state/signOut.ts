import { clearAuthTokens } from '#/services/session';
import { dispatch } from '#/services/store';
import { getAuthTokens } from '#/services/tokens';
import { AuthActions } from './authSlice';

/** A record that can't be read must keep nobody signed in. */
function credentials() {
  try {
    return getAuthTokens();
  } catch {
    return undefined;
  }
}

const leaveUserService = (refreshToken?: string) => {
  if (refreshToken) dispatch(AuthActions.qevLogoutRequest(refreshToken));
};

/** Ends the session of somebody who opens an account: on the device at once, whatever the user service answers. */
export function signOut() {
  leaveUserService(credentials()?.refreshToken);
  clearAuthTokens();
}

/** Ends the session of somebody who trades: at each service too that knows it, if the platform does. */
export function signOutOfTrading() {
  const { ssoPlatformToken, middleWareAuthApiToken, refreshToken } = credentials() ?? {};
  if (ssoPlatformToken) {
    if (middleWareAuthApiToken) dispatch(AuthActions.middlewareLogoutRequest(middleWareAuthApiToken));
    leaveUserService(refreshToken);
    dispatch(AuthActions.logoutRequest(ssoPlatformToken));
  }
  clearAuthTokens();
}
