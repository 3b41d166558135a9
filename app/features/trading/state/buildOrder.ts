import { readNumber } from '#/shell/typedNumber';
import { BuySellFormModel, figuresOf } from './orderForm';
import {
  AccountInfo,
  ModifyOrder,
  ModifyTrade,
  OrderDetails,
  PreviewBuyTrade,
  QuoteInfo,
} from './orderRequests';
import type { TradeOrderResponse } from './orders';
import { TradingFillType, TradingOrderTransaction } from './orderTerms';

/** The body of a new order, for its preview and again for its placement. */
export function buildTrade(values: BuySellFormModel, isBuy: boolean, symbol: string, accountId?: number) {
  const { orderType = '', marketTime = '', validity = '' } = values;
  // Its figures are those of its type, whatever else was typed before.
  const figures = figuresOf(orderType).map((name) => [name, readNumber(values[name])]);
  return PreviewBuyTrade.getObject(
    true,
    AccountInfo.of({ accountId }),
    OrderDetails.of({
      quote: QuoteInfo.of({ symbol, option: false }),
      orderType,
      transaction: isBuy ? TradingOrderTransaction.Buy : TradingOrderTransaction.Sell,
      marketTime,
      validity,
      fillType: TradingFillType.Any,
      ...Object.fromEntries(figures),
    }),
  );
}

/** The body that changes an open order. It names all figures, also those that the order doesn't have. */
export const ModifySymbolOrder = (values: BuySellFormModel, order: TradeOrderResponse) =>
  ModifyTrade.getObject({
    account: AccountInfo.of({ accountId: order.accountId }),
    order: ModifyOrder.of({
      pegDifference: order.pegDifference,
      pegType: order.pegType,
      value: order.isNotionalOrder ? readNumber(values.expectedValue) : 0,
      limitPrice: readNumber(values.limitPrice),
      stopPrice: readNumber(values.stopPrice),
      quantity: readNumber(values.quantity),
      orderRef: order.ourRef,
      marketCode: order.market,
    }),
  });

/** What a changed order would come to. */
export function ModifySymbolPreview(values: BuySellFormModel, order: TradeOrderResponse) {
  const { orderType, marketTime, validity, accountId } = order;
  const changed = Object.assign(BuySellFormModel.of(values), { orderType, marketTime, validity });
  return buildTrade(changed, order.transactionType === 'B', order.getSymbol, accountId);
}
