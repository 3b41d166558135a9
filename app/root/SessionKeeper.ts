import { useEffect } from 'react';
import { AuthSelectors } from '#/features/signin/state/authSlice';
import { startTokenRefreshScheduler, stopTokenRefreshScheduler } from '#/services/refresh';
import { checkTokenExpiry } from '#/services/session';
import { useAppSelector } from '#/services/store';
import { useAppState } from '#/shell/hooks/useAppState';

/** Renews the session while someone is signed in, and looks at its end whenever the app comes back to the front. */
export function SessionKeeper() {
  const user = useAppSelector(AuthSelectors.getUser);
  const id = user?.getAuthUserId;
  const branch = user?.getFirstHarrowenBranchId;
  // For a message an iPhone wakes the app behind others, and lets it sleep again in the middle of a renewal.
  const isAway = useAppState({ onForeground: checkTokenExpiry }) === 'background';
  useEffect(() => {
    if (!id || isAway) return;
    startTokenRefreshScheduler(branch);
    return stopTokenRefreshScheduler;
  }, [id, branch, isAway]);
  return null;
}
