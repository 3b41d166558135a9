import { type App, expect, TRADING_HOURS, test } from './app';
import { accountOf, atOrders, limit, openEntry, preview } from './trading';

test.use({ time: TRADING_HOURS });

const unconfirmed = (app: App) => app.page.getByRole('heading', { name: 'Withdrawal Not Confirmed' });
const atAllOrders = async (app: App) => {
  await atOrders(app);
  await expect(app.page.getByRole('radio', { name: 'All' })).toBeChecked();
};

/** From the sign-in screen to the home tabs, on a device that knows the person or doesn't. */
async function signIn(app: App, email: string, isKnown: boolean) {
  await app.heading('Login');
  await app.signIn(email);
  await app.press('I Agree');
  if (!isKnown) await app.press('Enable Now');
  await app.atHome();
}

async function signOut(app: App) {
  await app.press('More');
  await app.press('Profile');
  await app.press('Logout');
  await app.press('Yes');
}

/** Another call is told that the session is over. */
async function endSession(app: App) {
  app.sandbox.line.break({ path: 'orders/open', answer: { status: 401, body: {} } });
  await app.setVisible(false);
  await app.setVisible(true);
  await app.heading('Login');
  app.sandbox.line.mend();
}

const sent = (app: App, path: string) =>
  expect.poll(() => app.sandbox.line.callsTo(path).length).toBeGreaterThan(0);

test('an order that was on its way when the app was closed is the first thing that its owner sees', async ({
  app,
  sandbox,
}) => {
  const account = accountOf(app);
  await app.enter();
  await openEntry(app);
  await app.type('Quantity', '3');
  await preview(app);
  const answer = sandbox.line.hold('place/equity');
  await app.press('Confirm Order');
  await sent(app, 'place/equity');
  await app.open();
  answer();
  await expect.poll(() => account.orders.length).toBe(1);
  await atAllOrders(app);
  await app.setVisible(false);
  await app.setVisible(true);
  await app.sees(/QTY: 3/);
  await app.look('cut-off-order');

  // Once is enough.
  await app.open();
  await app.atHome();
  await expect(app.tab('Explore')).toHaveAttribute('aria-selected', 'true');
});

test('an order that outlived its session waits for its owner, past somebody else’s stay', async ({
  app,
  sandbox,
}) => {
  const account = accountOf(app);
  account.place(limit);
  await app.enter();
  await app.tab('Order').click();
  await app.press(/Apple Inc/);
  await app.press('Modify');
  await app.type('Quantity', '7');
  const answer = sandbox.line.hold('v2/replace');
  await app.press('Place Order');
  await sent(app, 'v2/replace');
  await endSession(app);
  answer();
  await expect.poll(() => account.open).toMatchObject([{ quantity: 7 }]);

  await signIn(app, 'meera@trader.test', false);
  await expect(app.tab('Explore')).toHaveAttribute('aria-selected', 'true');
  await signOut(app);
  await signIn(app, 'asha@trader.test', false);
  await atAllOrders(app);
  await app.sees(/QTY: 7/);
});

test('a withdrawal that was on its way when the app was closed is told until it was read', async ({
  app,
  sandbox,
}) => {
  const account = accountOf(app);
  await app.enter();
  await app.goTo('WithdrawFunds');
  await app.type('Enter amount in USD', '100');
  const answer = sandbox.line.hold('funds/withdraw');
  await app.press('Continue');
  await sent(app, 'funds/withdraw');
  await app.open();
  answer();
  await expect(unconfirmed(app)).toBeInViewport();
  await app.look('cut-off-withdrawal');
  await app.open();
  await expect(unconfirmed(app)).toBeVisible();
  await app.press('Funding History');
  await expect(app.page.getByRole('radio', { name: 'Withdrawal Funds History' })).toBeChecked();
  await app.sees('100.00');
  expect(account.cash).toBe(10_150.75);
  await app.open();
  await app.atHome();
  await app.rests();
  await expect(unconfirmed(app)).toHaveCount(0);
});

test('a withdrawal that outlived its session waits for its owner, past somebody else’s stay', async ({
  app,
  sandbox,
}) => {
  await app.enter();
  await app.goTo('WithdrawFunds');
  await app.type('Enter amount in USD', '100');
  const answer = sandbox.line.hold('funds/withdraw');
  await app.press('Continue');
  await sent(app, 'funds/withdraw');
  await app.press('Back');
  await app.tab('Order').click();
  await atOrders(app);
  await endSession(app);
  answer();

  await signIn(app, 'meera@trader.test', false);
  await app.rests();
  await expect(unconfirmed(app)).toHaveCount(0);
  await signOut(app);
  await signIn(app, 'asha@trader.test', false);
  await expect(unconfirmed(app)).toBeVisible();
});

test('what was refused while somebody signed in again is nothing to look for', async ({ app, sandbox }) => {
  await app.enter();
  await app.goTo('WithdrawFunds');
  await app.type('Enter amount in USD', '99999');
  const refuse = sandbox.line.hold('funds/withdraw');
  await app.press('Continue');
  await sent(app, 'funds/withdraw');
  await app.press('Back');
  await signOut(app);
  await app.heading('Login');
  const refused = app.page.waitForResponse(/funds\/withdraw/);
  refuse();
  await (await refused).finished();
  await signIn(app, 'asha@trader.test', true);
  await app.rests();
  await expect(unconfirmed(app)).toHaveCount(0);
});
