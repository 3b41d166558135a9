import { UserAccountModel } from '#/features/funding/state/requests';
import { MiddlewareActions } from '#/features/middleware/state/middlewareSlice';
import { UserRTBModel } from '#/features/signin/state/requests';
import { UserActions, UserSelector } from '#/features/signin/state/userSlice';
import { currentSession } from '#/services/session';
import { useAppDispatch, useAppSelector } from '#/services/store';

const REST_AFTER = 1000;

/** The person at the brokerage platform. */
export function useUserInfo() {
  const dispatch = useAppDispatch();
  const userInfo = useAppSelector(UserSelector.getUserInfo);

  /** Loads the person, and a moment later the money of their account. */
  const fetchUserInfo = async () => {
    const session = currentSession();
    const { response } = await dispatch(UserActions.getUserInfoRequest()).unwrap();
    const { accountId, accountNumber } = response.preferredAccount ?? {};
    const id = accountId?.toString();
    setTimeout(() => {
      if (session !== currentSession()) return;
      dispatch(UserActions.getUserRtbRequest(UserRTBModel.getObject(id, accountNumber)));
      dispatch(MiddlewareActions.getAttributes());
      dispatch(UserActions.getUserBalance(UserAccountModel.getObject(id, accountNumber, 'USD')));
    }, REST_AFTER);
    return response;
  };

  return { userInfo, fetchUserInfo };
}
