import { useEffect, useEffectEvent } from 'react';
import { DepositActions, DepositSelector } from '#/features/funding/state/depositSlice';
import { paymentOutcome } from '#/features/funding/state/fundingHistory';
import type { StatusTransfer } from '#/features/funding/state/transfers';
import { useAppDispatch, useAppSelector } from '#/services/store';
import { useRouteParams } from '#/shell/navigation';
import { AppRoute } from '#/shell/routes';

/** What became of the payment from which the person comes, as the transfers tell once they are there. It is told once. */
export function usePaymentOutcome(transfers?: readonly StatusTransfer[]) {
  const dispatch = useAppDispatch();
  const { success } = useRouteParams(AppRoute.FUNDING_HISTORY);
  const since = useAppSelector(DepositSelector.paymentSince);
  const outcome = since && transfers ? paymentOutcome(transfers, since, success) : undefined;
  const leave = useEffectEvent(() => {
    if (outcome) dispatch(DepositActions.endPayment());
  });
  useEffect(() => () => leave(), []);
  return outcome;
}
