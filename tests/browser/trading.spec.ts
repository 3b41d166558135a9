import { expect, TRADING_HOURS, test } from './app';

test.use({ time: TRADING_HOURS });

const apple = {
  symbol: 'AAPL',
  companyName: 'APPLE INC',
  currency: 'USD',
  lastPrice: 278.9,
  change: 1,
  changePercent: 0.4,
};

test('a stop order with a limit, from the form to the order book', async ({ app, sandbox }) => {
  const account = sandbox.world.personBy('asha@trader.test')?.account;
  if (!account) throw new Error('Asha has no account');
  await app.enter();
  await app.goTo('BuySell', { isBuy: true, data: apple, isModify: false });
  await app.heading('Buy');
  await app.look('buy');
  await app.press('Place Order');
  await app.sees('Est. Transaction Value');
  await app.look('buy-preview');
  await app.press('Cancel');
  await app.choose('Order Type', 'Stop Limit');
  await app.look('buy-stop-limit');
  await app.press('Place Order');
  await app.sees('Please enter limit price');
  await app.look('buy-errors');
  await app.type('Limit Price', '300');
  await app.type('Stop/Trigger Price', '290');
  await app.press('Place Order');
  await app.sees('Est. Transaction Value');
  await app.look('buy-preview-stop-limit');
  await app.press('Confirm Order');
  await app.sees('Buy Order Received');
  await app.look('buy-result');
  await app.press('Go to Order');
  await app.sees('Apple Inc');
  await app.look('buy-orders');
  expect(account.open).toHaveLength(1);
});
