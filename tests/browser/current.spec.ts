/*
 * Checks that screens catch up after a time in which they could not follow: covered by another
 * screen, in the background, offline, or past the close of the market. The tests move the
 * sandbox's clock together with the page's, or cut the network, and then compare the screen with
 * what the sandbox holds by now.
 */
import { expect, test } from './app';
import { accountOf } from './trading';

/** Two minutes before the market closes. */
test.use({ time: '2026-12-22T20:58:00Z' });

test('what is on the screen is current again when somebody looks at it after the close', async ({
  app,
  sandbox,
}) => {
  const { market, clock } = sandbox.world;
  const apple = market.find('AAPL');
  if (!apple) throw new Error('Apple is not listed');
  // Both clocks have to move, or the app and the services would disagree about the day.
  // `setSystemTime` fires no timers, unlike the `fastForward` in `App.pass`, so a screen gets no
  // help from timers that would have come due.
  const pass = async (time: string) => {
    clock.set(time);
    await app.page.clock.setSystemTime(time);
  };
  // Asked anew at each call, since the quote to compare with is the one after the clock has moved.
  const price = () => `$${market.quote(apple).lastPrice.toFixed(2)}`;

  await app.enter();
  await app.tab('WatchList').click();
  await app.sees('Apple Inc');
  // The list is covered when the market closes.
  await app.press('Search');
  await pass('2026-12-23T01:30:00Z');
  await app.press('Back');
  await expect(app.page.getByRole('button', { name: /Apple Inc/ })).toContainText(price());

  // A stock page is open overnight, with the app in the background.
  await app.press(/Apple Inc/);
  await app.heading('AAPL');
  await app.setVisible(false);
  // Half past eight in the evening in New York, a whole trading day after the last look.
  await pass('2026-12-24T01:30:00Z');
  await app.setVisible(true);
  await app.sees(price());
});

test('the line of the day spans the whole day once the market has closed', async ({ app, sandbox }) => {
  const { clock, stream } = sandbox.world;
  stream.rate = 40;
  await app.enter();
  await app.goTo('StockDetail', { symbol: 'AAPL' });
  await app.page.getByRole('radio', { name: '1D' }).click();
  const frame = app.page.locator('iframe');
  const middle = async () => {
    // The press may have scrolled it away.
    await frame.scrollIntoViewIfNeeded();
    const box = await frame.boundingBox();
    if (!box) return '';
    await app.page.mouse.move(box.x + box.width / 2, box.y + box.height / 2);
    return app.page.frameLocator('iframe').locator('[role=status]').textContent();
  };
  // The day runs from 09:30 to 16:00, which is 390 minutes; half of them after the opening it is
  // 12:45. A line that ended early would have another time in its middle.
  await expect.poll(middle).toContain('12:4');
  const asked = () => sandbox.line.callsTo('minute-chart').length;
  await expect.poll(() => stream.subscribed).toEqual(['AAPL']);

  // Hundreds of prices later it closes.
  await app.page.clock.runFor(5000);
  clock.set('2026-12-22T21:00:30Z');
  await app.page.clock.setSystemTime('2026-12-22T21:00:30Z');
  await expect.poll(asked).toBe(2);
  await expect.poll(middle).toContain('12:4');
});

test('a page that is opened in a gap of the network is filled after it', async ({ app }) => {
  await app.enter();
  await app.tab('WatchList').click();
  await app.sees('Apple Inc');
  await app.page.context().setOffline(true);
  await app.press(/Apple Inc/);
  await app.heading('AAPL');
  await app.page.context().setOffline(false);
  await app.page.frameLocator('iframe').locator('canvas').waitFor();
});

test('who comes back in a lift sees what they own by now as soon as there are answers', async ({
  app,
  sandbox,
}) => {
  await app.enter();
  await app.tab('Portfolio').click();
  await app.sees('Apple Inc');
  await app.rests();
  await app.setVisible(false);
  const [apple] = accountOf(app).positions;
  // Changed behind the app's back, so this number can only reach the screen through a new answer.
  if (apple) apple.quantity = 7777;
  sandbox.line.break({ path: '', drop: 'call' });
  await app.setVisible(true);
  // Lets the timers of fifteen seconds fire while calls are still dropped; the same stretch after
  // `mend` has to bring the number.
  await app.page.clock.runFor(15_000);
  await app.rests();
  await expect(app.text(/7,?777/)).toBeHidden();
  sandbox.line.mend();
  await app.page.clock.runFor(15_000);
  await app.sees(/7,?777/);
});
