import { expect, type Phone, test } from './phone';

test.use({ time: '2026-12-22T15:00:00Z' });

/** From nothing to the sheet that confirms a limit order. */
async function toLimitOrder(phone: Phone) {
  await phone.enter();
  await phone.press('WatchList');
  await phone.press(/Apple Inc/);
  await phone.press('Buy');
  await phone.press(/^Order Type/);
  await phone.press('Limit');
  await phone.type('Limit Price', '100');
  await phone.press('Place Order');
}

test('a limit order from the stock page to the order book, on a phone without room', async ({
  phone,
  sandbox,
  os,
}) => {
  phone.device.isFull = true;
  const account = sandbox.world.personBy('asha@trader.test')?.account;
  await toLimitOrder(phone);
  await phone.sees('Confirm Order');
  await expect.poll(() => phone.isHeard('Place Order')).toBe(false);
  expect(phone.isHeard('Confirm Order')).toBe(true);

  const answer = sandbox.line.hold('place/equity');
  await phone.press('Confirm Order');
  if (os === 'android') await phone.pressBack();
  answer();
  await phone.sees('Buy Order Received');
  await phone.press('Go to Order');
  await phone.sees('$100.00');
  expect(account?.orders).toMatchObject([{ limitPrice: 100, status: 'W' }]);
  expect(sandbox.line.callsTo('place/equity')).toHaveLength(1);
});

test('an order whose answer gets lost was placed once, and is there to see', async ({ phone, sandbox }) => {
  const account = sandbox.world.personBy('asha@trader.test')?.account;
  await toLimitOrder(phone);
  sandbox.line.break({ path: 'place/equity', drop: 'answer', times: 1 });
  await phone.press('Confirm Order');
  await phone.sees('Search your orders');
  await phone.sees('$100.00');
  expect(account?.orders).toHaveLength(1);
});

test('the system closes the app while an order and then a withdrawal are on their way', async ({
  phone,
  sandbox,
}) => {
  const account = sandbox.world.personBy('asha@trader.test')?.account;
  const leaves = (path: string) => expect.poll(() => sandbox.line.callsTo(path).length).toBe(1);
  await phone.enter();
  await phone.press('WatchList');
  await phone.press(/Apple Inc/);
  await phone.press('Buy');
  await phone.type('Quantity', '3');
  await phone.press('Place Order');
  const placed = sandbox.line.hold('place/equity');
  await phone.press('Confirm Order');
  await leaves('place/equity');
  phone.close();
  placed();
  await expect.poll(() => account?.orders.length).toBe(1);
  phone.open();
  await phone.sees(/QTY: 3/);

  phone.goTo('WithdrawFunds');
  await phone.type('Enter amount in USD', '100');
  const paid = sandbox.line.hold('funds/withdraw');
  await phone.press('Continue');
  await leaves('funds/withdraw');
  phone.close();
  paid();
  phone.open();
  await phone.sees('Withdrawal Not Confirmed');
  await phone.press('Funding History');
  await phone.sees('100.00');
  phone.open();
  await phone.sees('Popular Stocks');
});
