import { createTransform } from 'redux-persist';
import autoMergeLevel2 from 'redux-persist/lib/stateReconciler/autoMergeLevel2';
import type { AuthState } from './authSlice';
import { PreferencesResponse, UserBalanceResponse, UserRtbResponse } from './balances';
import { UserInfoResponse } from './userRecord';
import type { UserState } from './userSlice';

/** Of the sign-in only its result is kept: a flag that was raised when the app was closed would never fall again. */
const auth = createTransform(
  ({ user, isAuthorizedToOnboarding, isAuthorizedToTrade }: AuthState) => ({
    user,
    isAuthorizedToOnboarding,
    isAuthorizedToTrade,
  }),
  (kept) => kept as AuthState,
  { whitelist: ['auth'] },
);

/** What was written as plain data comes back as the models that it was. No request outlives the app. */
const user = createTransform(
  ({ running: _, failed: __, ...state }: UserState) => state,
  (kept): UserState => ({
    ...kept,
    running: {},
    userInfo: kept.userInfo && UserInfoResponse.revive(kept.userInfo),
    userRtb: kept.userRtb && UserRtbResponse.revive(kept.userRtb),
    preference: kept.preference && PreferencesResponse.revive(kept.preference),
    userBalance: kept.userBalance && UserBalanceResponse.revive(kept.userBalance),
  }),
  { whitelist: ['user'] },
);

export const persistedSlices = {
  whitelist: ['auth', 'user'],
  transforms: [auth, user],
  // What isn't kept starts as in a new store.
  stateReconciler: autoMergeLevel2,
};
