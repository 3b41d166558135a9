import { useEffect } from 'react';
import { AuthSelectors } from '#/features/signin/state/authSlice';
import {
  refreshAccessTokenIfNeeded,
  startTokenRefreshScheduler,
  stopTokenRefreshScheduler,
} from '#/services/refresh';
import { checkTokenExpiry } from '#/services/session';
import { useAppSelector } from '#/services/store';
import { useAppState } from '#/shell/hooks/useAppState';

/** Renews the session while someone is signed in, and looks at its end whenever the app comes back to the front. */
export function SessionKeeper() {
  const user = useAppSelector(AuthSelectors.getUser);
  const id = user?.getAuthUserId;
  const branch = user?.getFirstHarrowenBranchId;
  useEffect(() => {
    if (!id) return;
    startTokenRefreshScheduler(branch);
    return stopTokenRefreshScheduler;
  }, [id, branch]);
  useAppState({
    onForeground: () => {
      if (!checkTokenExpiry() && id) refreshAccessTokenIfNeeded(branch).catch(() => undefined);
    },
  });
  return null;
}
