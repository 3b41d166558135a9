import { COMMON_ERROR, StringConst } from '#/localization/texts';
import type { Rejected } from '#/services/action';
import type { NormalizedResponse } from '#/services/http';
import { asSent, model } from '#/services/model';

const texts = StringConst.TradeValidationErrors;

/** Codes whose text isn't named like them. Some are misspelt, as the order service sends them. */
const otherNames: Readonly<Record<string, keyof typeof texts>> = {
  ERR_DUPLICATE_QUANTTY: 'DuplicateQuantity',
  ERR_ESTABLISHING_LONG_ON_NONINTERMEDIARY_WTH_SHORT: 'EstablishingLongWithShort',
  ERR_ESTABLISHING_SHORT_ON_NONINTERMEDIARY_WTH_LONG: 'EstablishingShortWithLong',
  ERR_INSUFFICIEND_LONG_TO_COVER: 'InsufficientLongToCover',
  ERR_INSUFFICIENT_CASH: 'ErrInsufficientCash',
  ERR_LIMIT_GREATER_STOP: 'LimitPriceGreaterStopPrice',
  ERR_LIMIT_LESS_STOP: 'LimitPriceLessStopPrice',
  ERR_NEG_TRADING_LIMIT_THRESHOLD_BREACH: 'NegativeTradingLimitThresholdBreach',
  ERR_NON_CORE_DISALLOWED: 'NonCoreMarketTimeDisallowed',
  ERR_ORDER_EXCEEDS_SHARE_LIMIT: 'ShareLimitExceed',
  ERR_ORDER_EXCEEDS_VALUE_LIMIT: 'OrderExceedValueLimit',
  ERR_ORDER_NOT_FOUND_BUY_LEG: 'BuyLegNotFound',
  ERR_ORDER_NOT_FOUND_SELL_LEG: 'SellLegNotFound',
  ERR_QUANTITY_NOT_SUPPORTED: 'NotionalNotAllowed',
  ERR_RESTRICTED_ITEM: 'restrictedOrder',
  ERR_SHORTABLE_LIMIT_EXCEEDED: 'ShortableLimitExceed',
  ERR_STOP_GREATER_LAST: 'StopPriceGreaterLastPrice',
  ERR_STOP_LESS_LAST: 'StopPriceLessLastPrice',
  ERR_TOO_MANY_DECIMAL_PLACES: 'DecimalRestrictions',
  'Order not submitted': 'NoOrderChanges',
};

/** "ERR_MARKET_CLOSED" is explained by the text "MarketClosed". */
const nameOf = (code: string) =>
  code
    .slice('ERR_'.length)
    .split('_')
    .map((word) => word.charAt(0) + word.slice(1).toLowerCase())
    .join('');

/** Why an order was refused; a code that nobody knows stands for itself. */
export const getTradingErrorMessage = (code: string): string =>
  (texts as Readonly<Record<string, string | undefined>>)[otherNames[code] ?? nameOf(code)] ?? code;

/** The failure body of the order service, which hides a code somewhere in its text. */
export class TradingErrorResponse extends model(asSent()('id', 'error', 'lmid', 'timestamp')) {
  tradeErrorMessage(): string {
    const text = typeof this.error === 'string' ? this.error.replaceAll(';', '') : '';
    const [code] = /ERR_[A-Z0-9_]+|Order not submitted/.exec(text) ?? [];
    return code ? getTradingErrorMessage(code) : COMMON_ERROR;
  }
}

type Failed = Pick<NormalizedResponse<TradingErrorResponse>, 'data' | 'isRefused'>;

export const parseTradingErrorMessage = ({ data }: Pick<Failed, 'data'>): string => data.tradeErrorMessage();

/** The order service itself said why. Anything else, such as a gateway's answer, leaves open whether the order stands. */
const isExplained = ({ data, isRefused }: Failed) => isRefused && typeof data.error === 'string';

/** As above for an order that may stand all the same: nobody is asked to send it again. */
export function parseOrderMessage(failure: Failed): string {
  const text = parseTradingErrorMessage(failure);
  return text === COMMON_ERROR && !isExplained(failure) ? StringConst.ApiError.timeout : text;
}

/** The order service has taken the same order before: that one stands. */
export const isRepeated = (body: unknown) =>
  String((body as { error?: unknown } | null | undefined)?.error).includes('ERR_DUPLICATE_ORDER_SUBMISSION');

/** Whether there is surely no order, or no change of one, so that it can be sent again. */
export function isSurelyRefused(rejected?: Rejected<unknown, TradingErrorResponse>): boolean {
  if (!rejected) return false;
  const { error, isRefused } = rejected;
  return isExplained({ data: error, isRefused }) && !isRepeated(error);
}
