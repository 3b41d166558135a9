import { SymbolDetailsResponse } from '#/features/market/state/fullQuote';
import { asSent, each, figure, model, one, raw, trimmed } from '#/services/model';
import { ORDER_TYPE, OrderStatus, TradingOrderTransaction } from './orderTerms';

const texts = each(trimmed);
const numbers = each(figure);
const anything = asSent();

/** A price as the order form shows it. */
const written = (price?: number) => String(price ?? '');

const ended: readonly string[] = [OrderStatus.Filled, OrderStatus.Rejected, OrderStatus.Cancelled];

/** An order as the order service lists it. */
export class TradeOrderResponse extends model({
  symbol: trimmed().or(''),
  status: raw<string>().or(''),
  ...texts('orderType', 'validity', 'marketTime', 'transType', 'tradeCurrency', 'createDate', 'transaction'),
  ...numbers('expectedValue', 'quantity', 'remainingQty', 'limitPx', 'execPx', 'expectedPx', 'stopPx'),
  ...asSent<boolean>()('replaceable', 'cancelable'),
  quote: one(() => SymbolDetailsResponse),
  // Sent back as they came when the order is modified or cancelled.
  ...asSent<string>()('ourRef', 'market'),
  ...anything('pegType', 'pegDifference'),
  ...asSent<number>()('accountId'),
  ...anything(
    'openClose',
    'accountCurrency',
    'theirRef',
    'clientRef',
    'contraOid',
    'userId',
    'modelId',
    'maxFloor',
    'aon',
    'margin',
    'accountType',
    'optionFlag',
    'legRef',
    'noLegs',
    'orderSource',
    'execQty',
    'maxQty',
    'unallocatedQty',
    'accruedInterest',
    'volumeRate',
    'commission',
    'markup',
    'fee1',
    'fee2',
    'fee3',
    'cost',
    'fees',
    'bond',
    'startTimeModifiable',
    'actualTransaction',
    'marketBuywriteValue',
    'marketSpreadPrice',
    'executedSpreadPrice',
    'expectedSpreadPx',
    'allocation',
    'preciseGain',
    'algoOrder',
    'preciseExecPx',
    'preciseMaxQty',
    'preciseExecQty',
    'preciseRemainingQty',
    'preciseLimitPx',
    'preciseUnallocatedQty',
    'preciseExpectedValue',
    'fractional',
    'gainPercent',
    'gain',
    'translatedStatus',
    'offering',
    'mutualFund',
    'multilegOrderType',
    'preciseQuantity',
    'preciseExpectedPx',
    'crypto',
    'fx',
    'source',
    'option',
  ),
}) {
  /** It stays what it is. */
  get isOver() {
    return ended.includes(this.getStatus);
  }
  get isBuy() {
    return this.transaction === TradingOrderTransaction.Buy;
  }
  get companyName() {
    return this.quote?.getCompanyName;
  }
  get companyFullName() {
    return this.quote?.getFullCompanyName;
  }
  get executePrice() {
    return this.expectedValue ?? this.execPx ?? this.expectedPx ?? 0;
  }
  get ltp() {
    return this.quote?.getLastPrice ?? 0;
  }
  get qty() {
    return this.quantity ?? 0;
  }
  /** A date, a blank and a time, of whatever place the service names. */
  get timeStamp() {
    return this.createDate ?? '';
  }
  get isCancelable() {
    return this.cancelable ?? false;
  }
  get remainQty() {
    return this.remainingQty ?? 0;
  }
  get marketType() {
    return this.market ?? '';
  }
  get transactionType() {
    return this.transType ?? '';
  }
  get isMarketOrder() {
    return this.orderType === ORDER_TYPE.MARKET;
  }
  get isLimitOrder() {
    return this.orderType === ORDER_TYPE.LIMIT;
  }
  get isStopLimitOrder() {
    return this.orderType === ORDER_TYPE.STOP_LIMIT;
  }
  get isStopLossOrder() {
    return this.orderType === ORDER_TYPE.STOP_LOSS;
  }
  get isNotionalOrder() {
    return this.orderType === ORDER_TYPE.NOTIONAL;
  }
  get limitPrice() {
    return written(this.limitPx);
  }
  get stopPrice() {
    return written(this.stopPx);
  }
}

/** The fees and taxes of an order. */
export class OrderFeesCharges extends model(
  anything(
    'commission',
    'stampTax',
    'pnlTakeoversAndMergersLevy',
    'consumptionTax',
    'financialTransTax',
    'transLevy',
    'tradeFee',
    'financialTransTaxExchange',
    'financialTransTaxOTC',
    'spainFinancialTransTax',
    'exchLevy',
    'vat',
    'salesTax',
    'gst',
    'intlClearingFee',
    'takeoverPnlLevy',
    'intlFeeApplied',
    'sec',
    'orf',
    'taf',
    'ess',
    'pef',
    'iof',
    'secApplied',
    'orfApplied',
    'tafApplied',
    'iofApplied',
  ),
) {}

/** What an order would come to. */
export class TradeResponse extends model({
  ...numbers('expectedQty', 'totalCashRequirement'),
  quote: one(() => SymbolDetailsResponse),
  orderFeesCharges: one(() => OrderFeesCharges),
  ...anything(
    'expectedPx',
    'totalBuyingPowerRequirement',
    'warnings',
    'currency',
    'requireMargin',
    'preciseExpectedQty',
    'preciseExpectedPx',
  ),
}) {}

/** The answer to an order, its change and its cancellation. */
export class PlacedTradeResponse extends model(texts('orderRef', 'market')) {}
