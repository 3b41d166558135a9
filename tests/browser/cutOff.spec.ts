/*
 * Follows orders, changes and withdrawals whose answer comes while the app is hidden, reloaded or
 * signed out. The senders from `trading` hand back a function, and the request is answered only
 * when the test calls it, which lets the test put a reload or another person's session in between.
 * Afterwards the owner has to find the outcome, and nobody else may.
 */
import { type App, expect, TRADING_HOURS, test } from './app';
import { accountOf, atOrders, limit, sendChange, sendOrder, sendWithdrawal } from './trading';

test.use({ time: TRADING_HOURS });

const unconfirmed = (app: App) => app.page.getByRole('heading', { name: 'Withdrawal Not Confirmed' });
const atAllOrders = async (app: App) => {
  await atOrders(app);
  await expect(app.page.getByRole('radio', { name: 'All' })).toBeChecked();
};

/** From the sign-in screen to the home tabs, on a device that knows somebody else. */
async function signIn(app: App, email: string) {
  await app.heading('Login');
  await app.signIn(email);
  await app.press('I Agree');
  await app.press('Enable Now');
  await app.atHome();
}

test('an order that was answered while nobody looked is the first thing that its owner sees', async ({
  app,
}) => {
  await app.enter();
  const answer = await sendOrder(app);
  await app.setVisible(false);
  // The wait starts before the answer is let go, so that it can't be missed. `finished` then holds
  // the reload back until the whole answer has arrived.
  const answered = app.page.waitForResponse(/place\/equity/);
  answer();
  await (await answered).finished();
  await app.open();
  await atAllOrders(app);
  await app.sees(/QTY: 3/);
  await app.look('cut-off-order');

  // Once is enough.
  await app.open();
  await app.atHome();
  await expect(app.tab('Explore')).toHaveAttribute('aria-selected', 'true');
});

test('a withdrawal that the service takes after the app was closed is found without a touch', async ({
  app,
}) => {
  const account = accountOf(app);
  await app.enter();
  const take = await sendWithdrawal(app);
  await app.open();
  await expect(unconfirmed(app)).toBeInViewport();
  await app.look('cut-off-withdrawal');
  await app.press('Funding History');
  await expect(app.page.getByRole('radio', { name: 'Withdrawal Funds History' })).toBeChecked();
  await app.sees(/W-10010-600/);
  take();
  await expect(app.text('100.00')).toBeInViewport({ ratio: 1 });
  // The 100.00 has left the 10,250.75 that the account began with.
  expect(account.cash).toBe(10_150.75);
  await app.open();
  await app.atHome();
  // The check for zero headings would pass at once on a page that is still loading, so the app
  // comes to rest first.
  await app.rests();
  await expect(unconfirmed(app)).toHaveCount(0);
});

test('what outlived its session waits for its owner, past somebody else’s stay', async ({ app, sandbox }) => {
  const account = accountOf(app);
  // Placed before the app is entered, so that there is an open order to modify.
  account.place(limit);
  await app.enter();
  const withdraw = await sendWithdrawal(app);
  await app.press('Back');
  await app.tab('Order').click();
  await app.press(/Apple Inc/);
  await app.press('Modify');
  await app.type('Quantity', '7');
  const change = await sendChange(app);

  // Another call is told that the session is over.
  sandbox.line.break({ path: 'orders/open', answer: { status: 401, body: {} } });
  // Coming back to the app makes it ask for the open orders, and that call meets the 401.
  await app.setVisible(false);
  await app.setVisible(true);
  await app.heading('Login');
  // Must come before the next sign-in, which would otherwise run into the same 401.
  sandbox.line.mend();
  withdraw();
  change();
  await expect.poll(() => account.open).toMatchObject([{ quantity: 7 }]);
  // Passes only if the wait runs out: for a second, no outcome may show on the sign-in screen.
  await expect(app.text(/cancelled|initiated/).waitFor({ timeout: 1000 })).rejects.toThrow();

  await signIn(app, 'meera@trader.test');
  await expect(app.tab('Explore')).toHaveAttribute('aria-selected', 'true');
  await app.rests();
  await expect(unconfirmed(app)).toHaveCount(0);
  await app.press('More');
  await app.press('Profile');
  await app.press('Logout');
  await app.press('Yes');
  await signIn(app, 'asha@trader.test');
  await expect(unconfirmed(app)).toBeVisible();
  await app.press('Close');
  await atAllOrders(app);
  await app.sees(/QTY: 7/);
});
