import { expect, TRADING_HOURS, test } from './app';

test.use({ time: TRADING_HOURS });

const shown = ['DIA', 'GLD', 'INDA', 'QQQ', 'SPY'];

test('prices go on after a cut, a rest in the background, and a new token', async ({ app, sandbox }) => {
  const { stream } = sandbox.world;
  stream.rate = 40;
  await app.enter();
  await app.tab('WatchList').click();
  await app.page.getByRole('radio', { name: 'WatchList 2' }).click();
  const row = app.page.getByRole('button', { name: /SPY/ });
  const pricesMove = async () => {
    await expect.poll(() => stream.subscribed).toEqual(shown);
    const price = await row.textContent();
    await expect(row).not.toHaveText(price ?? '');
  };
  await pricesMove();

  stream.drop();
  await pricesMove();

  await app.setVisible(false);
  await expect.poll(() => stream.subscribed).toEqual([]);
  await app.setVisible(true);
  await pricesMove();

  // The connection has died without a word, which the app finds out when it comes back.
  stream.isStalled = true;
  await app.setVisible(false);
  await app.page.clock.fastForward('01:00');
  stream.isStalled = false;
  await app.setVisible(true);
  await pricesMove();

  const refreshes = () => sandbox.line.callsTo('auth/b2c/refresh').length;
  const before = refreshes();
  await app.pass(20);
  await expect.poll(refreshes).toBeGreaterThan(before);
  await pricesMove();
});

test.describe('at night', () => {
  test.use({ time: '2026-12-22T08:00:00Z' });
  test('nothing moves and nothing is connected', async ({ app, sandbox }) => {
    await app.enter();
    await app.tab('WatchList').click();
    await app.sees('Apple Inc');
    await app.page.clock.runFor(3000);
    expect(sandbox.world.stream.said).toEqual([]);
    await app.goTo('StockDetail', { symbol: 'AAPL' });
    await app.page.getByRole('radio', { name: '1D' }).click();
    await app.look('chart-closed');
  });
});
