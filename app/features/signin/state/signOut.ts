import { clearAuthTokens } from '#/services/session';
import { dispatch } from '#/services/store';
import { getAuthTokens, getRefreshToken } from '#/services/tokens';
import { AuthActions } from './authSlice';

const leaveUserService = (refreshToken?: string) => {
  if (refreshToken) dispatch(AuthActions.qevLogoutRequest(refreshToken));
};

/** Ends the session of somebody who opens an account: on the device at once, whatever the user service answers. */
export function signOut() {
  leaveUserService(getRefreshToken());
  clearAuthTokens();
}

/** Ends the session of somebody who trades: at each service too that knows it, if the platform does. */
export function signOutOfTrading() {
  const { ssoPlatformToken, middleWareAuthApiToken, refreshToken } = getAuthTokens() ?? {};
  if (ssoPlatformToken) {
    if (middleWareAuthApiToken) dispatch(AuthActions.middlewareLogoutRequest(middleWareAuthApiToken));
    leaveUserService(refreshToken);
    dispatch(AuthActions.logoutRequest(ssoPlatformToken));
  }
  clearAuthTokens();
}
