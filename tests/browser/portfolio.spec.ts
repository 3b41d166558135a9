import { expect, TRADING_HOURS, test } from './app';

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

  await app.type('Search Your Holding', held[0]?.toLowerCase() ?? '');
  await expect(row).toHaveCount(1);
  await row.click();
  await app.sees('View Stock Info');
  await app.look('portfolio-holding');
  await app.press('Exit');
  await app.heading('Sell');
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
