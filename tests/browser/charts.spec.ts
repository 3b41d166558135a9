/*
 * Looks at the stock chart as a person does: at the pixels of the canvas in its iframe, and at the
 * status text that follows the mouse. Both tests enter the app, go straight to the stock's page
 * and poll until the chart has caught up. What the label should say comes from the sandbox's own
 * market and clock, with dates put in New York time on whatever machine the tests run.
 */
import { type App, expect, TRADING_HOURS, test } from './app';

test.use({ time: TRADING_HOURS });

const newYork = (options: Intl.DateTimeFormatOptions) =>
  new Intl.DateTimeFormat('en-US', { timeZone: 'America/New_York', ...options });
const day = newYork({ month: 'short', day: 'numeric', year: 'numeric' });
const time = newYork({ hour: '2-digit', minute: '2-digit' });

/** Something is drawn, before anybody touches it. */
const isDrawn = (app: App) =>
  app.page
    .frameLocator('iframe')
    .locator('canvas')
    .evaluate((canvas: HTMLCanvasElement) => {
      const { width, height } = canvas;
      // A canvas without width gives false, so that the poll asks again; `getImageData` would
      // throw on it. An untouched canvas holds nothing but zeros, so one byte above zero proves a
      // stroke.
      return Boolean(width && canvas.getContext('2d')?.getImageData(0, 0, width, height).data.some(Boolean));
    });

test('each range draws its line, under New York dates on a phone in India', async ({ app, sandbox }) => {
  const { market, stream } = sandbox.world;
  const apple = market.find('AAPL');
  if (!apple) throw new Error('Apple is not listed');
  await app.enter();
  await app.goTo('StockDetail', { symbol: 'AAPL' });
  const frame = app.page.locator('iframe');
  const chart = app.page.frameLocator('iframe');

  /** What the chart says of its first or its last point. */
  const pointAt = async (end: 'first' | 'last') => {
    // While the page still takes no presses, the runner scrolls it to press a range.
    await frame.scrollIntoViewIfNeeded();
    const box = await frame.boundingBox();
    if (!box) throw new Error('There is no chart');
    // A tenth of a pixel inside the edge is still on the chart and nearest to its outermost point.
    await app.page.mouse.move(box.x + (end === 'first' ? 0.1 : box.width - 0.1), box.y + box.height / 2);
    return chart.locator('[role=status]').textContent();
  };

  for (const [range, days] of [
    ['1W', 5],
    ['1M', 21],
    ['3M', 63],
    ['1Y', 252],
    ['5Y', 1260],
  ] as const) {
    await app.page.getByRole('radio', { name: range }).click();
    // The earliest of these days has to be the point at the left edge.
    const [bar] = market.days(apple, days);
    await expect.poll(() => isDrawn(app), { message: range }).toBe(true);
    await expect
      .poll(() => pointAt('first'), { message: range })
      .toBe(`${day.format(bar?.time)}\nPrice: ${bar?.price.toFixed(2)}`);
    await app.look(`chart-${range}`);
  }

  await app.page.getByRole('radio', { name: '1D' }).click();
  await expect.poll(() => pointAt('first')).toMatch(/^09:30 AM\nPrice: /);
  stream.rate = 20;
  await expect.poll(() => pointAt('last')).toContain(time.format(sandbox.world.clock.now()));
  const price = await pointAt('last');
  await expect.poll(() => pointAt('last')).not.toBe(price);
  await app.look('chart-1D');
});

test('a stock with a single price has a line too', async ({ app, sandbox }) => {
  await app.enter();
  // One entry leaves no second point to draw a line to, yet something must be painted.
  const body = [{ date: '12/21/2026 16:00:00 EST', price: 278.93 }];
  sandbox.line.break({ path: 'historical', answer: { status: 200, body } });
  await app.goTo('StockDetail', { symbol: 'AAPL' });
  await expect.poll(() => isDrawn(app)).toBe(true);
  await app.look('chart-single');
});
