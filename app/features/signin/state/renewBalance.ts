import { UserAccountModel } from '#/features/funding/state/requests';
import { dispatch, getStorage } from '#/services/store';
import { UserActions, UserSelector } from './userSlice';

/**
 * Asks for the money of the person's account again, after something that may have changed it. Somebody who looks at the
 * money itself is told when it doesn't come.
 */
export function renewBalance({ isSilent = true } = {}) {
  const state = getStorage();
  const { accountId, accountNumber } = (state && UserSelector.getAccount(state)) ?? {};
  const ask = isSilent ? UserActions.renewUserBalance : UserActions.getUserBalance;
  if (accountId && accountNumber)
    dispatch(ask(UserAccountModel.getObject(String(accountId), accountNumber, 'USD')));
}
