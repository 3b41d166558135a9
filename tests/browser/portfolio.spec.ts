import { expect, TRADING_HOURS, test } from './app';
import { preview } from './trading';

test.use({ time: TRADING_HOURS });

/** The dollars of a text such as "$1,234.50". */
const amount = (text: string | null) => Number((text ?? '').replace(/[^\d.-]/g, ''));

test('the portfolio moves with the market, is searched, and leads to a sale', async ({ app, sandbox }) => {
  await app.enter();
  await app.tab('Portfolio').click();
  await app.sees('Portfolio Value');
  const account = sandbox.world.personBy('asha@trader.test')?.account;
  const held = account?.positions.map(({ symbol }) => symbol) ?? [];
  expect(held.length).toBeGreaterThan(1);
  const row = app.page.getByRole('button', { name: /Avg:/ });
  await expect(row).toHaveCount(held.length);
  await app.look('portfolio');

  const card = app.page.getByText('Portfolio Value').locator('..');
  const value = async () => amount(await card.textContent());
  const before = await value();
  sandbox.world.clock.advance(60_000);
  await expect.poll(value).not.toBe(before);

  await app.type('Search Your Holding', 'zzz');
  await app.sees('No matching stock found');
  await app.type('Search Your Holding', held[0]?.toLowerCase() ?? '');
  await expect(row).toHaveCount(1);
  await row.click();
  await app.sees('View Stock Info');
  await app.look('portfolio-holding');
  await app.press('Exit');
  await app.heading('Sell');
});

test('a holding can be sold although its quote says nothing', async ({ app }) => {
  await app.page.route(/portfolio.full/, async (route) => {
    const response = await route.fetch();
    const portfolio = await response.json();
    portfolio.entries[0].quote = {};
    await route.fulfill({ response, json: portfolio });
  });
  await app.enter();
  await app.tab('Portfolio').click();
  await app.page.getByRole('button', { name: /Avg:/ }).first().click();
  await app.press('Exit');
  await preview(app);
});

test('the next morning counts from the last close, whatever fails to come', async ({ app, sandbox }) => {
  await app.enter();
  await app.tab('Portfolio').click();
  const card = app.page.getByText("Today's P&L").locator('..');
  const today = async () => amount((await card.textContent())?.split('(')[0] ?? null);
  await expect.poll(today).not.toBe(0);

  // A call on its way would be answered a day late, and its session renewed twice.
  await app.rests();
  await app.setVisible(false);
  await app.pass(24 * 60);
  sandbox.line.break({ path: 'polygon/fmv', answer: { status: 503 } });
  const answer = app.page.waitForResponse(/portfolio\/full/);
  await app.setVisible(true);
  const { totalDaysValue } = await (await answer).json();
  // The prices have moved on by a little.
  await expect.poll(async () => Math.abs((await today()) - totalDaysValue)).toBeLessThan(5);
});

test('an empty portfolio says so, a failed one does not', async ({ app, sandbox }) => {
  sandbox.line.break({ path: 'portfolio/full', answer: { status: 503 } });
  await app.enter('meera@trader.test');
  await app.tab('Portfolio').click();
  await app.sees('Something went wrong. Try again!');
  await expect(app.text('$0.00')).toBeHidden();
  await app.look('portfolio-failed');
  sandbox.line.mend();
  await app.tab('WatchList').click();
  await app.tab('Portfolio').click();
  await app.sees('No Holdings');
  await app.look('portfolio-empty');
});

test('the sums agree with the rows, also after the close and the next morning', async ({ app, sandbox }) => {
  const { page } = app;
  await app.enter();
  await app.tab('Portfolio').click();
  await app.sees('Portfolio Value');
  const rows = page.getByRole('button', { name: /Avg:/ });
  await expect(rows).toHaveCount(4);

  /** How far the sum is from its rows, all read in the same moment. */
  const gap = () =>
    page.evaluate(() => {
      const amounts = (text = '') => [...text.matchAll(/\$([\d,]+\.\d\d)/g)].map(([, sum = '']) => sum);
      const read = (sum = '') => Number(sum.replaceAll(',', ''));
      const texts = [...document.querySelectorAll('[role=button]')].map((row) => row.textContent ?? '');
      const values = texts.filter((text) => text.includes('Avg:')).map((text) => read(amounts(text)[2]));
      const card = [...document.querySelectorAll('div')].find(
        ({ textContent, children }) => textContent?.startsWith('Portfolio Value$') && children.length === 2,
      );
      return Math.abs(
        read(amounts(card?.textContent ?? '')[0]) - values.reduce((sum, value) => sum + value, 0),
      );
    });
  // Each row cuts what lies below a cent.
  const agrees = () => expect.poll(gap).toBeLessThan(0.05);
  await agrees();
  for (const time of ['2026-12-22T21:30:00Z', '2026-12-23T13:00:00Z']) {
    await app.setVisible(false);
    sandbox.world.clock.set(time);
    await page.clock.setSystemTime(time);
    await app.setVisible(true);
    await agrees();
  }
});

test('each holding is there once, named and valued, whatever is known of it', async ({ app, sandbox }) => {
  const holding = (symbol: string, quote: object | null) => ({
    symbol,
    quantity: 10,
    precisePrice: 40,
    preciseCostValue: 400,
    quote: quote && { symbol, companyName: 'HALTED INC', ...quote },
  });
  const entries = [
    holding('HALT', { yesterdayClose: 45 }),
    holding('HALT', { yesterdayClose: 45 }),
    holding('GONE', null),
  ];
  sandbox.line.break({ path: 'portfolio/full', answer: { status: 200, body: { entries } } });
  await app.enter();
  await app.tab('Portfolio').click();
  const rows = app.page.getByRole('button', { name: /Avg:/ });
  await expect(rows).toHaveText([
    /^.*Halted Inc.*\$450\.00\+\$50\.00 \(12\.50%\)$/,
    /^.*Halted Inc.*\$450\.00\+\$50\.00 \(12\.50%\)$/,
    /^.*GONE.*\$400\.00\$0\.00 \(0\.00%\)$/,
  ]);
  await expect(app.text('Portfolio Value').locator('..')).toHaveText('Portfolio Value$1,300.00');
  await expect(app.text('Unrealized P&L').locator('..')).toHaveText('Unrealized P&L$100.00');
  await app.look('portfolio-without-prices');
});
