import { getTradingErrorMessage, TradingErrorResponse } from './orderErrors';

test.each([
  ['Refused: ERR_INSUFFICIENT_FUNDS;', 'You don’t have enough buying power.'],
  ['ERR_RESTRICTED_ITEM', 'Fractional trading is not available for this symbol'],
  ['ERR_MARKET_CLOSED or ERR_NO_QUOTE', 'Market is closed.'],
  ['ERR_FOO_BAR', 'ERR_FOO_BAR'],
  ['ERR_A;ERR_B', 'ERR_AERR_B'],
  ['Order not submitted', 'Please change the values to proceed'],
  ['err_market_closed', 'Something went wrong. Try again!'],
  [undefined, 'Something went wrong. Try again!'],
])('a refusal that says %j reads: %s', (error, message) => {
  expect(TradingErrorResponse.withInit({ error }).tradeErrorMessage()).toBe(message);
});

test('an order that nothing was changed in has a text of its own', () => {
  expect(getTradingErrorMessage('Order not submitted')).toBe('Please change the values to proceed');
});
