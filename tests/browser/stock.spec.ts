import { type App, expect, TRADING_HOURS, test } from './app';

test.use({ time: TRADING_HOURS });

const tab = (app: App, name: string) => app.page.getByRole('tab', { name, exact: true });

/** By the search, so that no list has to hold it. */
async function openStock(app: App, symbol: string, name: RegExp) {
  await app.press('Search');
  await app.type('Search Symbol', symbol);
  await app.press(name);
  await app.heading(symbol);
}

test('a stock, from a list through its tabs to an order and back', async ({ app, sandbox }) => {
  await app.enter();
  await openStock(app, 'AMD', /Advanced Micro/);
  await app.sees("Day's Price Range");
  await app.page.locator('iframe').waitFor();
  await expect(app.button('Sell')).toBeHidden();
  await app.look('stock');
  await app.press('Where the quotes come from');
  await app.sees(/Quotes are sourced from/);
  await app.look('stock-tooltip');
  await app.page.keyboard.press('Escape');
  await expect(app.text(/Quotes are sourced from/)).toBeHidden();

  await tab(app, 'Market Stats').click();
  await app.sees('Information Technology');
  await app.sees('62.10%');
  await app.look('stock-stats');
  await tab(app, 'About').click();
  await app.sees(/reports its results every quarter/);
  await app.look('stock-about');
  await tab(app, 'Fundamental').click();
  await app.sees('Operating Revenue');
  await app.choose('Fundamental', 'Cash Flow');
  await app.sees('Capital Expenditure');
  await app.look('stock-fundamental');

  await app.press('Add to watchlist');
  await app.page.getByRole('radio', { name: 'WatchList 2' }).click();
  await app.press('Add');
  await expect(app.button('Add to watchlist, already in a watchlist')).toBeVisible();

  await app.press('Buy');
  await app.press('Place Order');
  await app.press('Confirm Order');
  await app.sees('Buy Order Received');
  const quotes = () => sandbox.line.callsTo('polygon/fmv').length;
  const before = quotes();
  await app.press('Go to Stock Info');
  await app.heading('AMD');
  await expect(app.button('Sell')).toBeVisible();
  expect(quotes()).toBeGreaterThan(before);
  await app.press('Sell');
  await app.sees('Sell');
  await app.press('Back');
  await app.press('Back');
  await expect(app.page.getByPlaceholder('Search Symbol')).toBeVisible();
});

test('statements: the newest choice wins, and one that failed can be chosen again', async ({
  app,
  sandbox,
}) => {
  const path = 'v1/fundamentals';
  await app.enter();
  await openStock(app, 'TSLA', /Tesla Inc/);
  await tab(app, 'Fundamental').click();
  await app.sees('2025');

  const answerLate = sandbox.line.hold(path);
  const period = (name: string) => app.page.getByRole('radio', { name });
  await period('Quarterly').click();
  await period('Annually').click();
  await app.sees('2025');
  answerLate();
  await expect.poll(() => sandbox.line.callsTo(path).map(({ status }) => status)).toEqual([200, 200, 200]);
  await app.sees('Total Revenue');

  // One lost answer is quietly asked for again; the second counts.
  sandbox.line.break({ path, answer: { status: 500 }, times: 2 });
  await period('Quarterly').click();
  await app.press('Retry');
  await app.sees('2026Q3');
  // Whoever comes back finds years under "Annually".
  await tab(app, 'About').click();
  await tab(app, 'Fundamental').click();
  await app.sees('2025');
});

test('without its quote a stock keeps the price of the list; without a price nobody trades it', async ({
  app,
  sandbox,
}) => {
  await app.enter();
  await app.press('Search');
  await app.type('Search Symbol', 'TSLA');
  const row = app.page.getByRole('button', { name: /Tesla Inc/ });
  await row.waitFor();
  sandbox.line.break({ path: 'polygon/fmv', answer: { status: 200, body: null } });
  sandbox.line.break({ path: 'quote-profile', answer: { status: 500 } });
  await row.click();
  await app.sees(/^\$\d{3}\.\d\d$/);
  await expect(app.text(/\$0\.00/)).toBeHidden();
  await app.look('stock-without-quote');
  await app.press('Buy');
  await app.sees('Tesla Inc');
  await app.press('Back');
  await tab(app, 'Market Stats').click();
  await expect(app.button('Retry')).toBeVisible();
  await app.look('stock-without-profile');
  await tab(app, 'About').click();
  sandbox.line.mend();
  await app.press('Retry');
  await app.sees(/reports its results every quarter/);
  await app.press('Back');

  // On a weak line, what the list knew can be traded at once.
  const answers = ['polygon/fmv', 'quote-profile'].map((path) => sandbox.line.hold(path));
  await row.click();
  await app.press('Buy');
  await app.press('Back');
  for (const answer of answers) answer();
  await app.press('Back');

  const body = [{ symbol: 'TSLA', companyName: 'TESLA INC', currency: 'USD', lastPrice: 0 }];
  sandbox.line.break({ path: 'polygon/fmv', answer: { status: 200, body } });
  await row.click();
  await app.sees(/not available for purchase/);
  await expect(app.button('Buy')).toBeDisabled();
  await app.look('stock-illiquid');
});

test.describe('on a small phone', () => {
  test.use({ viewport: { width: 360, height: 640 } });
  test('a stock fits', async ({ app }) => {
    await app.enter();
    await openStock(app, 'MSFT', /Microsoft Corp/);
    await app.page.locator('iframe').waitFor();
    await app.look('stock-small');
    for (const name of ['Market Stats', 'Fundamental']) {
      await tab(app, name).click();
      await app.look(`stock-small-${name}`);
    }
  });
});
