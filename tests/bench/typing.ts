import type { Browser, Page } from '@playwright/test';
import { fillIn } from '../../sandbox/opening/fillIn';
import { startSandbox } from '../../sandbox/sandbox';
import { App } from '../browser/app';

/** How much slower than this machine a phone is. */
const SLOWDOWN = 4;
const ROUNDS = 6;
/** Few type faster. */
const BETWEEN = 100;
/** The service answers while nobody types: that work holds up no letter. */
const ANSWER = 60;
const NAME = 'Lakshmi Rao';

async function workOf(page: Page) {
  const session = await page.context().newCDPSession(page);
  await session.send('Performance.enable', { timeDomain: 'threadTicks' });
  return async () => {
    const { metrics } = await session.send('Performance.getMetrics');
    return (metrics.find(({ name }) => name === 'TaskDuration')?.value ?? 0) * 1000;
  };
}

/**
 * The milliseconds for which each letter of a text keeps the main thread of a phone busy until it is shown. All are typed
 * several times, since other work of this machine can only make them slower.
 */
async function typingTimes(page: Page, field: string, text: string) {
  const work = await workOf(page);
  const input = page.getByRole('textbox', { name: field, exact: true }).last();
  const times = [...text].map(() => Number.POSITIVE_INFINITY);
  for (let round = 0; round < ROUNDS; round += 1) {
    await input.fill('');
    await page.waitForTimeout(500);
    for (const [index, letter] of [...text].entries()) {
      await page.waitForTimeout(BETWEEN);
      const before = await work();
      await page.keyboard.press(letter);
      await page.evaluate(() => new Promise((drawn) => requestAnimationFrame(() => setTimeout(drawn))));
      times[index] = Math.min(times[index] ?? 0, ((await work()) - before) * SLOWDOWN);
    }
  }
  return times;
}

/** The slowest letter that is typed into the account-opening form, on its longest page and beside its agreements. */
export async function measureTyping(browser: Browser) {
  const sandbox = await startSandbox({ app: 'dist/web' });
  const person = sandbox.world.personBy('in_progress@opening.test');
  const [application] = person ? sandbox.world.opening.of(person) : [];
  if (application) fillIn(application, 3);

  sandbox.line.break({ path: '', delay: ANSWER });
  const context = await browser.newContext({ viewport: { width: 430, height: 932 } });
  const page = await context.newPage();
  // What it costs to press a key and to look on.
  await page.setContent('<input aria-label="Bare">');
  const bare = await typingTimes(page, 'Bare', NAME);

  const app = new App(page, sandbox);
  await app.open();
  await app.press('Sign In');
  await app.signIn('in_progress@opening.test');
  await app.press('No');
  await app.sees('About You');
  const first = await typingTimes(page, 'Middle Name', NAME);
  for (const name of ['Continue', 'Next', 'Continue']) await app.press(name);
  const last = await typingTimes(page, 'Enter your name for signature', NAME);
  await sandbox.stop();
  await context.close();
  return Math.max(...[first, last].flatMap((times) => times.map((time, index) => time - (bare[index] ?? 0))));
}
