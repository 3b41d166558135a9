import { StringConst } from '#/localization/texts';

const { Trade, OrderStatus: statuses } = StringConst;

/** The words of the order service. They are compared as they stand: "Notional" really is in mixed case. */

export const TradingOrderType = Object.freeze({
  Market: 'MARKET',
  Limit: 'LIMIT',
  Stop: 'STOP',
  StopLimit: 'STOP_LIMIT',
  /** An amount of money in place of a number of shares. */
  Notional: 'Notional',
  TrailingStop: 'TRAILING_STOP',
} as const);

export const TradingOrderTransaction = Object.freeze({
  Buy: 'BUY',
  BuyToCover: 'BUY_TO_COVER',
  Sell: 'SELL',
  ShortSell: 'SHORT_SELL',
  BuyToOpen: 'BUY_TO_OPEN',
  BuyToClose: 'BUY_TO_CLOSE',
  SellToOpen: 'SELL_TO_OPEN',
  SellToClose: 'SELL_TO_CLOSE',
  Open: 'OPEN',
  Close: 'CLOSE',
} as const);

export const TradingOrderValidity = Object.freeze({
  GoodForDay: 'DAY',
  GoodTilCanceled: 'GTC',
  GoodTilDay: 'GTD',
} as const);

export const TradingMarketTime = Object.freeze({
  PreMarket: 'PRE_MARKET',
  CoreMarket: 'CORE_MARKET',
  PostMarket: 'POST_MARKET',
} as const);

export const TradingFillType = Object.freeze({ Any: 'ANY', AllOrNone: 'AON' } as const);

export const OrderStatus = Object.freeze({
  Placed: 'B',
  WaitingForExecution: 'W',
  Cancelled: 'C',
  Filled: 'E',
  PartiallyFilled: 'P',
  WaitingForCancellation: 'A',
  WaitingForCancelReplace: 'G',
  Rejected: 'R',
} as const);

/** What the order form works with. */

export const ORDER_TYPE = Object.freeze({
  LIMIT: TradingOrderType.Limit,
  MARKET: TradingOrderType.Market,
  STOP_LOSS: TradingOrderType.Stop,
  STOP_LIMIT: TradingOrderType.StopLimit,
  NOTIONAL: TradingOrderType.Notional,
} as const);

export const VALIDITY = Object.freeze({
  DAY: TradingOrderValidity.GoodForDay,
  GOOD_TILL_CANCELLED: TradingOrderValidity.GoodTilCanceled,
  GOOD_TILL_DAY: TradingOrderValidity.GoodTilDay,
} as const);

export const SESSION = Object.freeze({
  PRE_MARKET: TradingMarketTime.PreMarket,
  REGULAR_MARKET: TradingMarketTime.CoreMarket,
  POST_MARKET: TradingMarketTime.PostMarket,
} as const);

type Choice = Readonly<{ label: string; value: string }>;

export const ORDER_TYPE_ENUM: readonly Choice[] = [
  { label: Trade.limit, value: TradingOrderType.Limit },
  { label: Trade.market, value: TradingOrderType.Market },
  { label: Trade.stopLoss, value: TradingOrderType.Stop },
  { label: Trade.stopLimit, value: TradingOrderType.StopLimit },
];

export const VALIDITY_ENUM: readonly Choice[] = [
  { label: Trade.day, value: TradingOrderValidity.GoodForDay },
  { label: Trade.goodTillCancelled, value: TradingOrderValidity.GoodTilCanceled },
  { label: Trade.goodTillDate, value: TradingOrderValidity.GoodTilDay },
];

export const SESSION_ENUM: readonly Choice[] = [
  { label: Trade.preMarket, value: TradingMarketTime.PreMarket },
  { label: Trade.regularMarket, value: TradingMarketTime.CoreMarket },
  { label: Trade.postMarket, value: TradingMarketTime.PostMarket },
];

/** Texts, not words of the service. */
export const TRADE_TYPE = Object.freeze({ BUY: Trade.buy, SELL: Trade.sell });

/** The lists of the order book, in the form that chips take. */
export const TRADES_SECTION = [
  { name: Trade.open, id: '0' },
  { name: Trade.executed, id: '1' },
  { name: Trade.all, id: '2' },
] as const;
export type TradesSection = (typeof TRADES_SECTION)[number]['id'];

type Labels = Readonly<Record<string, string | undefined>>;

export const orderTypeValues: Labels = {
  [TradingOrderType.Limit]: Trade.limit,
  [TradingOrderType.Market]: Trade.market,
  [TradingOrderType.Stop]: Trade.stop,
  [TradingOrderType.StopLimit]: Trade.stopLimit,
  [TradingOrderType.Notional]: Trade.notional,
  [TradingOrderType.TrailingStop]: 'N/A',
};

export const validityTypeValues: Labels = {
  [TradingOrderValidity.GoodForDay]: Trade.day,
  [TradingOrderValidity.GoodTilCanceled]: Trade.goodTillCancelled,
  [TradingOrderValidity.GoodTilDay]: Trade.goodTillDate,
};

/** What each letter of an order's status means, in the order of the legend. */
export const OrderStatusValue = (['B', 'C', 'E', 'P', 'R', 'G', 'A', 'W'] as const).map((value) => ({
  value,
  title: statuses[value],
}));
