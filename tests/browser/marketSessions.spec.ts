import { expect, test } from './app';

/** A time, what the bar of the first tab says then, the session that runs, and whether prices move. */
type Sight = [time: string, bar: RegExp, session: string, isLive: boolean];

const trading: Sight = ['2026-12-22T15:00:00Z', /^Market closes in 05h 5\dm/, 'Regular Market', true];
const night: Sight = ['2026-12-23T02:00:00Z', /^Market opens in 12h 2\dm/, 'Market Closed', false];
const days: Record<string, [email: string, sights: Sight[]]> = {
  'somebody who may trade early and late': [
    'asha@trader.test',
    [
      ['2026-12-22T13:15:00Z', /^Market opens in 01h 1\dm/, 'Pre-Market', true],
      trading,
      ['2026-12-22T22:00:00Z', /^After-hours ends in 02h 5\dm/, 'After Hours', true],
      night,
    ],
  ],
  'everybody else': [
    'meera@trader.test',
    [
      ['2026-12-22T13:15:00Z', /^Market opens in 01h 1\dm/, 'Market Closed', false],
      trading,
      ['2026-12-22T22:00:00Z', /^Market opens in 16h 2\dm/, 'Market Closed', false],
      night,
    ],
  ],
};

test.describe('from before the market opens', () => {
  test.use({ time: '2026-12-22T13:00:00Z' });
  for (const [who, [email, sights]] of Object.entries(days))
    test(`the first tab tells ${who} where the market stands`, async ({ app, sandbox }) => {
      const { clock, stream } = sandbox.world;
      await app.enter(email);
      await app.press(/^Market opens in/);
      await app.sees('Session Details');
      for (const [time, bar, session, isLive] of sights) {
        clock.set(time);
        await app.page.clock.setSystemTime(time);
        await expect(app.button(bar)).toBeVisible();
        await expect(app.page.getByText('Active', { exact: true }).locator('../..')).toContainText(session);
        await expect.poll(() => stream.subscribed.length > 0).toBe(isLive);
        await app.look(`session-${email.split('@')[0]}-${session}`);
      }
      const hasExtendedRows = sights.some(([, , session]) => session === 'After Hours');
      await expect(app.page.getByText('After Hours')).toHaveCount(hasExtendedRows ? 1 : 0);
    });
});

for (const [what, time, reason, opening] of [
  ['a holiday', '2026-12-25T15:00:00Z', 'Market closed on account of Christmas', 'Market opens in 3 days'],
  ['a weekend', '2026-12-27T14:00:00Z', 'Weekend - Markets Closed', 'Market opens in 1 day'],
] as const)
  test.describe(`on ${what}`, () => {
    test.use({ time });
    test('the first tab says why the market is closed, and until when', async ({ app }) => {
      await app.enter();
      await app.sees(reason);
      await app.press(new RegExp(`^${opening}`));
      await app.sees('Session Details');
      await expect(app.page.getByText('Active', { exact: true })).toHaveCount(0);
      await app.look(`session-${what}`);
    });
  });

test.describe('at night', () => {
  test.use({ time: '2026-12-23T02:00:00Z' });
  test('the first tab draws nothing but its clock', async ({ app }) => {
    await app.enter();
    await app.sees('Stocks in News');
    await expect(app.page.getByRole('button', { name: /\$\d+\.\d\d/ })).toHaveCount(10);
    const seeDrawing = () =>
      app.page.evaluate(async () => {
        const places = new Set<string>();
        const observer = new MutationObserver((changes) => {
          for (const { target } of changes)
            places.add(
              target.parentElement?.closest('[role=button]')?.textContent?.slice(0, 15) ?? 'elsewhere',
            );
        });
        observer.observe(document.body, {
          subtree: true,
          childList: true,
          characterData: true,
          attributes: true,
        });
        await new Promise((resolve) => setTimeout(resolve, 3000));
        observer.disconnect();
        return [...places];
      });
    // A short message comes and goes after signing in.
    await expect(async () => expect(await seeDrawing()).toEqual(['Market opens in'])).toPass();
  });
});
