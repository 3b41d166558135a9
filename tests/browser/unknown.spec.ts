import { type App, expect, TRADING_HOURS, test } from './app';
import { accountOf, limit } from './trading';

test.use({ time: TRADING_HOURS });

const FAILED = 'Something went wrong. Try again!';
/** Answers with the status of a success that say nothing. */
const nothing = [null, '', {}, { message: 'busy' }];

const figure = (app: App, label: string) => app.text(label).locator('..');

test('money that nobody has heard of yet is not called none', async ({ app, sandbox }) => {
  const { line } = sandbox;
  line.break({ path: 'user/balance', answer: { status: 200, body: {} } });
  await app.enter();
  // A lost answer is asked for once more.
  await expect.poll(() => line.callsTo('user/balance').length).toBe(2);
  await app.sees('Top Stocks');
  await expect(app.button('Add Funds')).toHaveCount(0);
  await app.look('first-tab-without-balance');
  await app.goTo('BuySell', { isBuy: true, data: { symbol: 'AAPL' }, isModify: false });
  await expect(figure(app, 'Buying Power')).toHaveText('Buying Power-');
  await app.look('order-without-balance');
  await app.goTo('WithdrawFunds');
  await expect(figure(app, 'Buying Power')).toHaveText('Buying Power-');
  await app.look('withdraw-without-balance');
  line.mend();
  await app.setVisible(false);
  await app.setVisible(true);
  await expect(figure(app, 'Buying Power')).toHaveText('Buying Power$10,250.75');
});

test('figures that are written as texts, and texts that are written as numbers, are what they say', async ({
  app,
  page,
}) => {
  const swapped = (name: string, value: unknown) =>
    name === 'createDate' || value === 'INDA' ? 360 : typeof value === 'number' ? String(value) : value;
  await page.route(/user.(balance|portfolio.full)|orders.open|withdraw.listing/, async (route) => {
    const response = await route.fetch();
    await route.fulfill({ response, body: JSON.stringify(await response.json(), swapped) });
  });
  accountOf(app).place(limit);
  await app.enter();
  await app.tab('Order').click();
  await app.sees('$150.25');
  await app.tab('Portfolio').click();
  await expect(page.getByRole('button', { name: /Apple Inc.*12.*Avg: \$217.03/s })).toBeVisible();
  await expect(page.getByRole('button', { name: /Avg:/ })).toHaveCount(4);
  await app.look('portfolio-of-texts');
  await app.goTo('WithdrawFunds');
  await expect(figure(app, 'Buying Power')).toHaveText('Buying Power$8,748.25');
  await app.goTo('FundingHistory', { section: '1' });
  await expect(app.text(/^\d+\.\d\d$/)).toBeVisible();
  // The next page may still be on its way.
  await page.unrouteAll({ behavior: 'ignoreErrors' });
});

test('a known portfolio stays, whatever an answer leaves out', async ({ app, sandbox }) => {
  const { line } = sandbox;
  line.break({ path: 'portfolio/full', answer: { status: 200, body: {} } });
  await app.enter();
  await app.tab('Portfolio').click();
  await app.sees(FAILED);
  await expect(app.text('$0.00')).toBeHidden();
  await app.look('portfolio-failed');
  line.mend();
  await app.press('Retry');
  const rows = app.page.getByRole('button', { name: /Avg:/ });
  await expect(rows).toHaveCount(4);

  for (const body of nothing) {
    line.break({ path: 'portfolio/full', answer: { status: 200, body } });
    const { length } = line.callsTo('portfolio/full');
    await app.setVisible(false);
    await app.setVisible(true);
    await expect.poll(() => line.callsTo('portfolio/full').length).toBe(length + 2);
    await expect(rows).toHaveCount(4);
    line.mend();
  }
});

test('what failed says so, and comes when it is tried again', async ({ app, sandbox }) => {
  const { line } = sandbox;
  await app.enter();
  const tryAgain = async (path: string, open: () => Promise<unknown>, found: string | RegExp) => {
    line.mend();
    line.break({ path, answer: { status: 503 } });
    await open();
    await app.sees(FAILED);
    await app.look(`failed-${path.replace(/\W/g, '-')}`);
    line.mend();
    await app.page.getByRole('button', { name: 'Retry' }).filter({ visible: true }).click();
    await app.sees(found);
    await expect(app.text(FAILED)).toBeHidden();
  };
  await tryAgain('documents/list', () => app.goTo('Reports'), 'CONFIRM');
  await tryAgain('tax-report', () => app.choose('Document Type', 'Tax Report'), 'Capital csv');
  await tryAgain('pnl/report', () => app.choose('Document Type', 'PNL'), 'Realised csv');
  await tryAgain('transfer/status', () => app.goTo('FundingHistory'), /Success|No transactions found/);
  const withdrawals = app.page.getByRole('radio', { name: 'Withdrawal Funds History' });
  await tryAgain('withdraw/listing', () => withdrawals.click(), /W-10010/);
});

test('the lists for a stock come when they are tried again', async ({ app, sandbox }) => {
  sandbox.line.break({ path: 'v1/watchlists', answer: { status: 503 } });
  await app.enter();
  await app.press('Search');
  await app.type('Search Symbol', 'KO');
  await app.page.getByRole('button', { name: 'Add to watchlist' }).click();
  await app.sees('Select the watchlist');
  await app.sees(FAILED);
  await app.look('failed-watchlists');
  sandbox.line.mend();
  await app.press('Retry');
  await app.page.getByRole('radio', { name: 'WatchList 1' }).waitFor();
});
