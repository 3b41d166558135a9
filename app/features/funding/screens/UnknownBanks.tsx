import { CustomIndicator } from '#/components/CustomIndicator/CustomIndicator';
import { CustomText } from '#/components/CustomText/CustomText';
import { FundSelector } from '#/features/funding/state/fundSlice';
import { COMMON_ERROR } from '#/localization/texts';
import { useAppSelector } from '#/services/store';

/** Stands where the banks will until they have come: nobody must read too early that there are none. */
export function UnknownBanks() {
  const areKnown = useAppSelector(FundSelector.areBanksKnown);
  const hasFailed = useAppSelector(FundSelector.getFailed)?.banks;
  if (areKnown) return null;
  return hasFailed ? (
    <CustomText variant="mediumL" textAlign="center">
      {COMMON_ERROR}
    </CustomText>
  ) : (
    <CustomIndicator size="large" />
  );
}
