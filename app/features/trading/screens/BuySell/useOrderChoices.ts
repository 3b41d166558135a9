import {
  ORDER_TYPE_ENUM,
  SESSION_ENUM,
  TradingMarketTime,
  TradingOrderType,
  TradingOrderValidity,
  VALIDITY_ENUM,
} from '#/features/trading/state/orderTerms';
import { useTradingPermissions } from '#/features/trading/state/useTradingPermissions';
import { StringConst } from '#/localization/texts';

const orderTypes = [
  ...ORDER_TYPE_ENUM,
  { label: StringConst.Trade.notional, value: TradingOrderType.Notional },
];

/** The types, validities and sessions that the person may use. */
export function useOrderChoices() {
  const may = useTradingPermissions();
  const isAllowed: Readonly<Record<string, boolean>> = {
    [TradingOrderType.Limit]: may.isLimitAllowed,
    [TradingOrderType.Market]: may.isMarketAllowed,
    [TradingOrderType.Stop]: may.isStopAllowed,
    [TradingOrderType.StopLimit]: may.isStopLimitAllowed,
    [TradingOrderType.Notional]: may.isFractionalAllowed,
    [TradingOrderValidity.GoodForDay]: true,
    [TradingOrderValidity.GoodTilCanceled]: may.isGtcAllowed,
    [TradingOrderValidity.GoodTilDay]: may.isGtdAllowed,
    [TradingMarketTime.PreMarket]: may.isPrePostAllowed,
    [TradingMarketTime.CoreMarket]: true,
    [TradingMarketTime.PostMarket]: may.isPrePostAllowed,
  };
  const allowed = (choices: typeof orderTypes) => choices.filter(({ value }) => isAllowed[value]);
  return {
    orderTypeList: allowed(orderTypes),
    validityTypeList: allowed([...VALIDITY_ENUM]),
    sessionTypeList: allowed([...SESSION_ENUM]),
  };
}
