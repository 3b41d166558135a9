import { StringConst } from '#/localization/texts';
import { clearImageCache } from '#/platform/imageCache';
import { forgetPages } from '#/platform/pageMemory';
import { afterAction, dispatch, reset, resetAuth } from '#/services/store';
import { deleteAuthTokens, getServiceTime, onUnreadableTokens } from '#/services/tokens';
import { closeHome } from '#/shell/homeGate';
import { FullScreenIndicatorHolder } from '#/shell/indicator';
import { navigateWithReset } from '#/shell/navigation';
import { AppRoute } from '#/shell/routes';
import { getStorageString, storage } from '#/shell/storage';
import { ToastHolder, ToastType } from '#/shell/toast';

/**
 * One person's stay, from sign-in to sign-out. Whatever a call brings back belongs to the session in which the call
 * began: note `currentSession()` at the start and compare before anything is written or ended.
 */
let session = 0;
export const currentSession = () => session;

const endings = new Set<(isFollowed: boolean) => void>();

/** Registers what has to go when a session ends: a timer, a connection, a secret. It hears whether another one begins. */
export const onSessionEnd = (task: (isFollowed: boolean) => void) => {
  endings.add(task);
};

function leave(isFollowed: boolean, isSamePerson = false) {
  session += 1;
  deleteAuthTokens();
  closeHome(isSamePerson);
  if (!isSamePerson) forgetPages();
  for (const task of endings) task(isFollowed);
}

/**
 * Makes room for a sign-in over a living session. Another person finds nothing of the last one; the same person keeps
 * their data and their deadline, but what the old session still waits for can't touch the new one.
 */
export function startNewSession(isSamePerson = false) {
  leave(true, isSamePerson);
  if (isSamePerson) {
    // What is still being loaded for the old session never arrives.
    dispatch(reset());
    return;
  }
  storage.remove('absoluteLogoutAt');
  storage.remove('tokenExpiry');
  dispatch(resetAuth());
}

/** Ends the session on this device, at once and whatever the servers say, and shows the sign-in screen. */
export function clearAuthTokens() {
  leave(false);
  clearImageCache();
  afterAction(() => {
    dispatch(resetAuth());
    storage.clearAll();
    FullScreenIndicatorHolder.hide();
    navigateWithReset(AppRoute.AUTH, AppRoute.SIGN_IN);
  });
}

/** Ends a session that the services or the device have given up, and says so. */
export function expireSession() {
  clearAuthTokens();
  const message = StringConst.ApiError.unauthorizedAccessMessage;
  ToastHolder.toastMessage({ type: ToastType.fail, message });
}
onUnreadableTokens(expireSession);

/** A session ends at its absolute deadline and with its refresh token. Either one passed ends it here, and gives true. */
export function checkTokenExpiry(): boolean {
  const passed = ['absoluteLogoutAt', 'tokenExpiry'].some((key) => {
    const deadline = Number(getStorageString(key, '0'));
    return deadline > 0 && deadline <= getServiceTime();
  });
  if (passed) clearAuthTokens();
  return passed;
}
