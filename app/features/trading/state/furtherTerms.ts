import { StringConst } from '#/localization/texts';

const { Trade } = StringConst;

/** What the order service knows besides shares: options, bonds, trailing stops. The app sends none of it yet. */

export const TradingOrderSecurityType = Object.freeze({
  Equity: 0,
  Option: 1,
  0: 'Equity',
  1: 'Option',
} as const);

export const TradingOptionOrderType = Object.freeze({
  Market: 'MARKET',
  Limit: 'LIMIT',
  Stop: 'STOP',
  StopLimit: 'STOP_LIMIT',
  Even: 'Even',
  Credit: 'Credit',
  Debit: 'Debit',
} as const);

export const TradingOrderMarket = Object.freeze({ Shares: 'SHARES', Dollars: 'DOLLARS' } as const);
export const TradingTrailingByType = Object.freeze({ Percent: '%', Money: '$' } as const);
export const TradingBondQuantityType = Object.freeze({ Par: 'Par', Unit: 'Unit' } as const);
export const TradingBondPriceType = Object.freeze({ Percentage: 'Percentage', Decimal: 'Decimal' } as const);

export const TradingOptionStrategy = Object.freeze({
  SingleLeg: 'SingleLeg',
  Spread: 'Spread',
  LongCallSpread: 'LongCallSpread',
  ShortCallSpread: 'ShortCallSpread',
  LongPutSpread: 'LongPutSpread',
  ShortPutSpread: 'ShortPutSpread',
  LongStraddle: 'LongStraddle',
  ShortStraddle: 'ShortStraddle',
  LongCalendarCallSpread: 'LongCalendarCallSpread',
  LongCalendarPutSpread: 'LongCalendarPutSpread',
  IronCondor: 'IronCondor',
  IronButterfly: 'IronButterfly',
  SyntheticLongStock: 'SyntheticLongStock',
  SyntheticShortStock: 'SyntheticShortStock',
  BuyWrite: 'BuyWrite',
} as const);

export const TRADE_ITEM_TYPE = Object.freeze({ STOCK: Trade.shares, DOLLAR: Trade.dollar });
export const TOGGLE = Object.freeze({ ON: 'ON', OFF: 'OFF' } as const);
