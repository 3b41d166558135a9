import { UserAccountModel } from '#/features/funding/state/requests';
import { dispatch, getStorage } from '#/services/store';
import { UserActions, UserSelector } from './userSlice';

/** Asks for the money of the person's account again, after something that may have changed it. */
export function renewBalance() {
  const state = getStorage();
  const { accountId, accountNumber } = (state && UserSelector.getAccount(state)) ?? {};
  if (accountId && accountNumber)
    dispatch(
      UserActions.renewUserBalance(UserAccountModel.getObject(String(accountId), accountNumber, 'USD')),
    );
}
