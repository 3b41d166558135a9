import { clearAuthTokens } from '#/services/session';
import { dispatch } from '#/services/store';
import { getRefreshToken, getToken } from '#/services/tokens';
import { AuthActions } from './authSlice';

/** Ends the session on the device at once, and at each service that knows it, whatever those answer. */
export function signOut() {
  const apiToken = getToken('middleWareAuthApiToken');
  const token = getRefreshToken();
  const platformSession = getToken('ssoPlatformToken');
  if (apiToken) dispatch(AuthActions.middlewareLogoutRequest(apiToken));
  if (token) dispatch(AuthActions.qevLogoutRequest(token));
  if (platformSession) dispatch(AuthActions.logoutRequest(platformSession));
  clearAuthTokens();
}
