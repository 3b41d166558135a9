import { CustomIndicator } from '#/components/CustomIndicator/CustomIndicator';
import { FailedView } from '#/components/EmptyStateView/FailedView';
import { FundActions, FundSelector } from '#/features/funding/state/fundSlice';
import { useAppDispatch, useAppSelector } from '#/services/store';

/** Stands where the banks will until they have come: nobody must read too early that there are none. */
export function UnknownBanks() {
  const dispatch = useAppDispatch();
  const areKnown = useAppSelector(FundSelector.areBanksKnown);
  const hasFailed = useAppSelector(FundSelector.getFailed)?.banks;
  if (areKnown) return null;
  return hasFailed ? (
    <FailedView onRetry={() => dispatch(FundActions.fetchBankList())} />
  ) : (
    <CustomIndicator size="large" />
  );
}
