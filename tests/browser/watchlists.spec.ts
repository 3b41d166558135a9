import { expect, TRADING_HOURS, test } from './app';

const first = ['AAPL', 'AMZN', 'BRK.B', 'GOOGL', 'JPM', 'META', 'MSFT', 'NFLX', 'NVDA', 'TSLA', 'V', 'WMT'];

test.describe('in market hours', () => {
  test.use({ time: TRADING_HOURS });

  test('prices move, and only those on the screen are streamed', async ({ app, sandbox }) => {
    const { stream } = sandbox.world;
    stream.rate = 40;
    await app.enter();
    await app.look('home-tab');
    await app.tab('WatchList').click();
    const apple = app.page.getByRole('button', { name: /Apple Inc/ });
    await expect(apple).toBeVisible();
    await app.look('watchlist');
    await expect.poll(() => stream.subscribed).toEqual(first);
    const price = await apple.textContent();
    await expect(apple).not.toHaveText(price ?? '');

    await app.page.getByRole('radio', { name: 'WatchList 3' }).click();
    await expect.poll(() => stream.subscribed).toEqual(['HDB', 'IBN', 'RDY']);
    await app.look('watchlist-3');
    await app.tab('Portfolio').click();
    await expect.poll(() => stream.subscribed).toEqual([]);
  });
});
