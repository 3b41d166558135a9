import { asSent, model, one } from '#/services/model';

const texts = asSent<string>();
const numbers = asSent<number>();

export class AccountInfo extends model(asSent()('accountId')) {}
export class QuoteInfo extends model({ ...texts('symbol'), ...asSent<boolean>()('option') }) {}

/** Which of the figures an order has follows from its type. */
export class OrderDetails extends model({
  quote: one(() => QuoteInfo),
  ...texts('orderType'),
  ...numbers('quantity'),
  ...texts('transaction', 'marketTime', 'validity', 'fillType'),
  ...numbers('limitPrice', 'stopPrice', 'expectedValue'),
}) {}

/** A new order: the same for its preview and its placement. */
export class PreviewBuyTrade extends model({
  ...asSent<boolean>()('requireNbbo'),
  account: one(() => AccountInfo),
  order: one(() => OrderDetails),
}) {
  static getObject(requireNbbo?: boolean, account?: AccountInfo, order?: OrderDetails) {
    return PreviewBuyTrade.of({ requireNbbo, account, order });
  }
}

/** Asks for a list of orders. */
export class TradeList extends model({ ...asSent<boolean>()('loadQuotes'), ...numbers('accountId') }) {
  /** For the slice alone: placeholders take the place of the list until the answer is here. */
  showLoader?: boolean;

  static getObject(loadQuotes?: boolean, accountId?: number, showLoader?: boolean) {
    return TradeList.of({ loadQuotes, accountId, showLoader });
  }
}

export class TradeDetails extends model(texts('orderRef', 'marketCode')) {}

export class CancelTrade extends model({ account: one(() => AccountInfo), order: one(() => TradeDetails) }) {
  static getObject(account?: AccountInfo, order?: TradeDetails) {
    return CancelTrade.of({ account, order });
  }
}

export class ModifyOrder extends model({
  ...asSent()('pegDifference', 'pegType'),
  ...numbers('value', 'limitPrice', 'stopPrice', 'quantity'),
  ...texts('orderRef', 'marketCode'),
}) {}

export class ModifyTrade extends model({ account: one(() => AccountInfo), order: one(() => ModifyOrder) }) {
  static getObject(values: { account?: AccountInfo; order?: ModifyOrder } = {}) {
    return ModifyTrade.of(values);
  }
}
