import { SEEDED_PASSWORD } from '../../sandbox/world';
import { expect, TRADING_HOURS, test } from './app';

const MINUTE = 60_000;

test.describe('a session', () => {
  test.use({ time: TRADING_HOURS });

  test('is renewed once for all calls that need it', async ({ app, sandbox }) => {
    await app.enter();
    await app.rests();
    const { line, world } = sandbox;
    world.clock.advance(16 * MINUTE);
    // The phone was asleep: its clock is ahead, and no timer has run.
    await app.page.clock.setSystemTime(world.clock.now());
    const seen = line.calls.length;
    await app.goTo('StockDetail', { symbol: 'AAPL' });
    await app.page.locator('iframe').waitFor();

    const calls = line.calls.slice(seen);
    const refreshes = calls.filter(({ path }) => path.endsWith('/refresh'));
    const quotes = calls.filter(({ path }) => path.includes('/wex/'));
    expect(refreshes).toHaveLength(1);
    expect(quotes.length).toBeGreaterThan(1);
    expect(new Set(calls.map(({ status }) => status))).toEqual(new Set([200]));
  });

  test('that the server no longer renews ends on the sign-in screen', async ({ app, sandbox }) => {
    await app.enter();
    await app.rests();
    sandbox.line.break({
      path: 'b2c/refresh',
      answer: { status: 401, body: { message: 'Token is expired' } },
    });
    await app.pass(16);
    await app.heading('Login');
    expect(sandbox.line.callsTo('b2c/refresh')).toHaveLength(1);
    expect(await app.page.evaluate(() => JSON.stringify({ ...localStorage }))).not.toContain('asha');
  });

  test('ends after fifteen days, however often it was renewed', async ({ app, sandbox: { world } }) => {
    await app.enter();
    await app.setVisible(false);
    // For the services, too: by what they say of the time, a phone's clock is put right.
    world.clock.advance(15 * 24 * 60 * MINUTE);
    await app.page.clock.setSystemTime(world.clock.now());
    await app.setVisible(true);
    await app.heading('Login');
  });
});

test('an answer that names nobody enrols nobody', async ({ app, sandbox }) => {
  await app.enter();
  sandbox.line.break({ path: 'user/info', answer: { status: 200, body: {} }, times: 2 });
  await app.open();
  await app.press('Retry');
  await app.atHome();
});

test('a slow public store does not disturb somebody who signs in meanwhile', async ({ app, sandbox }) => {
  await app.enter();
  await app.page.evaluate(() => {
    for (const key of Object.keys(localStorage))
      if (key.includes('absoluteLogoutAt')) localStorage.setItem(key, '1');
  });
  sandbox.line.break({ path: '/stores/', delay: 3000, times: 1 });
  await app.open();
  await app.heading('Login');
  const answer = app.page.waitForResponse(/\/stores\//);
  await app.type('Email', 'asha@trader.test');
  await answer;
  await app.type('Password', SEEDED_PASSWORD);
  await app.press('Continue');
  await app.press('I Agree');
  await app.atHome();
});

test('without a network the app waits, and goes on with what it knew', async ({ app, page }) => {
  await app.enter();
  await app.tab('WatchList').click();
  await app.sees('Apple Inc');
  await page.context().setOffline(true);
  await app.sees('You’re offline');
  await app.look('offline');
  await app.press('Retry');
  await app.sees('You’re offline');
  await page.context().setOffline(false);
  // The navigation starts anew, and the finger is asked for again.
  await app.atHome();
  await app.tab('WatchList').click();
  await app.sees('Apple Inc');
});

test('pages of the web stand inside the app', async ({ app }) => {
  await app.enter();
  await app.goTo('WebViewScreen', { url: `${app.sandbox.url}/files/privacy`, title: 'Privacy Policy' });
  await expect(app.page.frameLocator('iframe').getByText('We keep what we need')).toBeVisible();
  await app.look('web-view');
  await app.press('Back');
  for (const name of ['Explore', 'WatchList', 'Portfolio', 'Order']) {
    await app.tab(name).click();
    await expect(app.tab(name)).toHaveAttribute('aria-selected', 'true');
    await app.look(`tab-${name}`);
  }
});

test('account opening may refuse the person, which ends the session and says so', async ({
  app,
  sandbox,
}) => {
  await app.enter();
  sandbox.line.break({ path: 'applications/list', answer: { status: 406, body: {} } });
  await app.open();
  await app.sees('User validation failed');
  await app.heading('Login');
});

test('a screen that can’t be drawn says so, and leaves the others as they are', async ({ app }) => {
  await app.enter();
  await app.tab('WatchList').click();
  await app.goTo('WebViewScreen', { title: { not: 'a text' } });
  await app.sees('Something went wrong. Try again!');
  await app.look('screen-failure');
  await app.press('Retry');
  await app.sees('Something went wrong. Try again!');
  await app.press('Back');
  await app.sees('Apple Inc');
});
