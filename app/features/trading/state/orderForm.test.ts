import { act, renderHook } from '@testing-library/react-native';
import { useCustomForm } from '#/shell/useCustomForm';
import { buildTrade, ModifySymbolOrder } from './buildOrder';
import { BuySellFormModel, BuySellSchema, orderTypeChange, validityChange } from './orderForm';
import { TradeOrderResponse } from './orders';

const form = (values: Partial<BuySellFormModel> = {}) =>
  BuySellFormModel.of({
    quantity: '1',
    orderType: 'MARKET',
    transaction: 'Buy',
    validity: 'DAY',
    marketTime: 'CORE_MARKET',
    limitPrice: '',
    stopPrice: '',
    expectedValue: '',
    ...values,
  });

const notWhole = 'Please change order type to fraction to buy a fractional quantity';
const positive = 'Amount must be greater than zero';

const checks: [typed: Partial<BuySellFormModel>, errors: object][] = [
  [{ quantity: '' }, { quantity: 'Quantity is required' }],
  [{ quantity: '0' }, { quantity: 'Quantity must be greater than zero' }],
  [{ quantity: '-1.5' }, { quantity: 'Quantity must be greater than zero' }],
  [{ quantity: '2.5' }, { quantity: notWhole }],
  [{ quantity: '2.5', transaction: 'Sell' }, {}],
  [{ quantity: ' 3 ' }, {}],
  ...['  ', '1,000', '5 shares', '0x10', '1e3', 'Infinity', '1 0'].map((quantity): [object, object] => [
    { quantity },
    { quantity: 'Quantity must be a number' },
  ]),
  [{ orderType: 'Notional', quantity: '' }, { expectedValue: 'Amount is required' }],
  [{ orderType: 'Notional', expectedValue: '0' }, { expectedValue: positive }],
  [{ orderType: 'Notional', expectedValue: '.99' }, { expectedValue: 'Minimum amount is $1' }],
  [{ orderType: 'Notional', expectedValue: '1', quantity: '0.5' }, {}],
  [{ orderType: 'LIMIT' }, { limitPrice: 'Please enter limit price' }],
  [{ orderType: 'LIMIT', limitPrice: '0' }, { limitPrice: positive }],
  [{ orderType: 'STOP' }, { stopPrice: 'Please enter stop trigger price' }],
  [
    { orderType: 'STOP_LIMIT' },
    { limitPrice: 'Please enter limit price', stopPrice: 'Please enter stop trigger price' },
  ],
  [{ limitPrice: 'ten' }, { limitPrice: 'Amount must be a number' }],
];

test.each(checks)('an order form with %j is refused for %j', async (values, errors) => {
  const submit = jest.fn();
  const { result } = renderHook(() => useCustomForm(BuySellFormModel, BuySellSchema, submit, form(values)));
  await act(() => result.current.handleSubmit());
  expect(result.current.errors).toEqual(errors);
  expect(submit).toHaveBeenCalledTimes(Object.keys(errors).length ? 0 : 1);
});

const figures = { quantity: '10', limitPrice: '150.25', stopPrice: '149', expectedValue: '25' };
const body = (order: object) => ({
  requireNbbo: true,
  account: { accountId: 1001 },
  order: {
    quote: { symbol: 'AAPL', option: false },
    transaction: 'BUY',
    marketTime: 'CORE_MARKET',
    validity: 'DAY',
    fillType: 'ANY',
    ...order,
  },
});

test.each([
  { orderType: 'MARKET', quantity: 10 },
  { orderType: 'LIMIT', quantity: 10, limitPrice: 150.25 },
  { orderType: 'STOP', quantity: 10, stopPrice: 149 },
  { orderType: 'STOP_LIMIT', quantity: 10, limitPrice: 150.25, stopPrice: 149 },
  { orderType: 'Notional', expectedValue: 25 },
])('an order is sent as %j, whatever else was typed', (order) => {
  const values = form({ orderType: order.orderType, ...figures });
  expect(buildTrade(values, true, 'AAPL', 1001).plainRequest).toEqual(body(order));
  const sale = buildTrade(values, false, 'AAPL', 1001).plainRequest;
  expect(sale).toEqual(body({ ...order, transaction: 'SELL' }));
});

// What names the order goes back as it came, whatever it is.
const open = { ourRef: 41, market: null, accountId: '07', pegType: null, pegDifference: 0 };
test.each([
  [{ ...open, orderType: 'MARKET' }, { quantity: '5' }, { quantity: 5 }],
  [
    { ...open, orderType: 'LIMIT' },
    { quantity: '5', limitPrice: '151.5' },
    { quantity: 5, limitPrice: 151.5 },
  ],
  [
    { ...open, orderType: 'Notional' },
    { quantity: '0.1', expectedValue: '40' },
    { quantity: 0.1, value: 40 },
  ],
])('a change of the order %j to %j', (record, values, sent) => {
  const order = TradeOrderResponse.withInit(record);
  expect(ModifySymbolOrder(form(values), order).plainRequest).toEqual({
    account: { accountId: '07' },
    order: {
      ...{ pegType: null, pegDifference: 0, orderRef: 41, marketCode: null },
      ...{ value: 0, limitPrice: 0, stopPrice: 0, ...sent },
    },
  });
});

test('type, validity and session follow each other, and a hidden figure refuses nothing', () => {
  const regular = { validity: 'DAY', marketTime: 'CORE_MARKET' };
  const limit = form({ orderType: 'LIMIT', validity: 'GTD', marketTime: 'PRE_MARKET', limitPrice: '1o' });
  expect(orderTypeChange(limit, 'LIMIT')).toEqual({ orderType: 'LIMIT' });
  expect(orderTypeChange(limit, 'MARKET')).toEqual({ orderType: 'MARKET', ...regular, limitPrice: '' });
  expect(orderTypeChange(form({ limitPrice: '10' }), 'STOP')).toEqual({ orderType: 'STOP', ...regular });
  expect(validityChange('GTC')).toEqual({ validity: 'GTC', marketTime: 'CORE_MARKET' });
  expect(validityChange('DAY')).toEqual({ validity: 'DAY' });
});
