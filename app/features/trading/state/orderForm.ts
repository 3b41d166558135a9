import { object } from 'yup';
import { StringConst } from '#/localization/texts';
import { asSent, model, trimmed } from '#/services/model';
import { readNumber, typedNumber } from '#/shell/typedNumber';
import { ORDER_TYPE, SESSION, TRADE_TYPE, VALIDITY } from './orderTerms';

const { TradeValidationErrors, YupError } = StringConst;

/** What somebody enters for an order, as typed. */
export class BuySellFormModel extends model({
  quantity: trimmed(),
  ...asSent<string>()('orderType', 'transaction', 'validity', 'marketTime'),
  limitPrice: trimmed(),
  stopPrice: trimmed(),
  expectedValue: trimmed(),
}) {
  static getObject(
    quantity?: string,
    orderType?: string,
    /** One of `TRADE_TYPE`. */
    transaction?: string,
    validity?: string,
    marketTime?: string,
    limitPrice?: string,
    stopPrice?: string,
    expectedValue?: string,
  ) {
    return BuySellFormModel.of({
      quantity,
      orderType,
      transaction,
      validity,
      marketTime,
      limitPrice,
      stopPrice,
      expectedValue,
    });
  }
}

/** The figures that an order of this type has. */
export function figuresOf(orderType?: string): readonly FigureField[] {
  switch (orderType) {
    case ORDER_TYPE.NOTIONAL:
      return ['expectedValue'];
    case ORDER_TYPE.LIMIT:
      return ['quantity', 'limitPrice'];
    case ORDER_TYPE.STOP_LOSS:
      return ['quantity', 'stopPrice'];
    case ORDER_TYPE.STOP_LIMIT:
      return ['quantity', 'limitPrice', 'stopPrice'];
    default:
      return ['quantity'];
  }
}
const figures = ['quantity', 'limitPrice', 'stopPrice', 'expectedValue'] as const;
type FigureField = (typeof figures)[number];

type Change = Partial<Record<'orderType' | 'validity' | 'marketTime' | FigureField, string>>;

/** What changes with the type: only a limit order has a validity and a session of its own. */
export function orderTypeChange(values: BuySellFormModel, orderType: string): Change {
  const shown = figuresOf(orderType);
  // A field that nobody sees any more must not refuse the form.
  const unreadable = figures.filter(
    (name) => !shown.includes(name) && Number.isNaN(readNumber(values[name])),
  );
  return {
    ...(orderType !== ORDER_TYPE.LIMIT && { validity: VALIDITY.DAY, marketTime: SESSION.REGULAR_MARKET }),
    ...Object.fromEntries(unreadable.map((name) => [name, ''])),
    orderType,
  };
}

/** What changes with the validity: an order that lasts is for the regular session. */
export const validityChange = (validity: string): Change => ({
  ...(validity === VALIDITY.GOOD_TILL_CANCELLED && { marketTime: SESSION.REGULAR_MARKET }),
  validity,
});

/** An amount of money, asked for where the order's type has it. */
const amount = (field: FigureField, missing: string) =>
  typedNumber(TradeValidationErrors.amountNumberOnly).when('orderType', ([type], rule) =>
    figuresOf(type).includes(field)
      ? rule.required(missing).moreThan(0, TradeValidationErrors.amountPositive)
      : rule,
  );

export const BuySellSchema = object({
  quantity: typedNumber(TradeValidationErrors.quantityNumberOnly).when(
    ['orderType', 'transaction'],
    ([type, side], rule) => {
      if (!figuresOf(type).includes('quantity')) return rule;
      const needed = rule
        .required(TradeValidationErrors.quantityRequired)
        .moreThan(0, TradeValidationErrors.quantityPositive);
      return side === TRADE_TYPE.BUY
        ? needed.integer(TradeValidationErrors.FractionalQuantityNotSupported)
        : needed;
    },
  ),
  expectedValue: amount('expectedValue', TradeValidationErrors.amountRequired).when(
    'orderType',
    ([type], rule) =>
      type === ORDER_TYPE.NOTIONAL
        ? // A second lower limit of its own would take the place of the first.
          rule.test('minimum', TradeValidationErrors.minimumAmountOneDollar, (dollars = 0) => dollars >= 1)
        : rule,
  ),
  limitPrice: amount('limitPrice', YupError.msgRequiredLimitPrice),
  stopPrice: amount('stopPrice', YupError.msgRequiredStopTriggerPrice),
});
