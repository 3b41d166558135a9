import { AccountType } from '#/features/signin/state/userRecord';
import { UserSelector } from '#/features/signin/state/userSlice';
import { useAppSelector } from '#/services/store';

/** What the brokerage platform lets the person trade. The app itself offers shares only. */
export function useTradingPermissions() {
  const user = useAppSelector(UserSelector.getUserInfo);
  const { accountType, optionLevel = 0, liquidationOnly } = useAppSelector(UserSelector.getAccount) ?? {};
  const isSpreadOrderAllowed = Boolean(user?.allowSpreads) && optionLevel >= 3;
  return {
    isFractionalAllowed: Boolean(user?.allowFractionals),
    isTrailingStopOrderTypeAllowed: Boolean(user?.allowTrailingStop),
    isOcoOrderAllowed: Boolean(user?.allowOco),
    isBondsTradingAllowed: Boolean(user?.allowBonds),
    isAccountBuyingAllowed: !liquidationOnly,
    isOptionTradingAllowed: Boolean(user?.optionTrading) && optionLevel > 0,
    isSymbolShortSellingAllowed: accountType === AccountType.Margin,
    isLongStraddleOptionStrategyAllowed: optionLevel >= 2,
    isShortStraddleOptionStrategyAllowed: optionLevel >= 5,
    isSyntheticStockOptionStrategyAllowed: optionLevel >= 3,
    isIronCondorOptionStrategyAllowed: Boolean(user?.allowIronCondor) && isSpreadOrderAllowed,
    isBuyWritesAllowed: Boolean(user?.allowBuywrites) && isSpreadOrderAllowed,
    isSymbolSellingAllowed: false,
    isSymbolBuyingToCoverAllowed: false,
    isSpreadOrderAllowed,
    isMarketAllowed: Boolean(user?.allowMarket),
    isLimitAllowed: Boolean(user?.allowLimit),
    isStopAllowed: Boolean(user?.allowStop),
    isStopLimitAllowed: Boolean(user?.allowStopLimit),
    isPrePostAllowed: Boolean(user?.allowPrePost),
    isGtcAllowed: Boolean(user?.allowGtc),
    isGtdAllowed: Boolean(user?.allowGtd),
  };
}
