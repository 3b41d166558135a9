import type { Browser, BrowserContextOptions } from '@playwright/test';
import { startSandbox } from '../../sandbox/sandbox';
import { App } from '../browser/app';
import { median } from './median';
import { newPage, slowDown } from './pages';

const ROUNDS = 7;
/**
 * How long the services take for an answer while somebody known comes back, in starts of the blank app: about 150 ms. A
 * fixed time would weigh more the faster the machine is.
 */
const ANSWER = 0.375;

/** The milliseconds from the start of a page until it shows a text, in a browser that has never seen the app. */
async function timeUntil(browser: Browser, address: string, text: string, options?: BrowserContextOptions) {
  const page = await newPage(browser, options);
  await slowDown(page);
  await page.goto(address, { waitUntil: 'commit' });
  const shownAt = await page.waitForFunction(
    (wanted) => document.body?.textContent?.includes(wanted) && performance.now(),
    text,
  );
  const time = Number(await shownAt.jsonValue());
  await page.context().close();
  return time;
}

/** What the phone of somebody holds who has been in the app. */
async function storageOfKnown(browser: Browser, sandbox: Awaited<ReturnType<typeof startSandbox>>) {
  const page = await newPage(browser);
  await new App(page, sandbox).enter();
  const storage = await page.context().storageState();
  await page.context().close();
  return storage;
}

/** How much longer than a blank app a newcomer waits for the first screen, and somebody known for the home tabs. */
export async function measureStarts(browser: Browser, blankApp: string) {
  const sandbox = await startSandbox({ app: 'dist/web' });
  const storageState = await storageOfKnown(browser, sandbox);
  const times = { blank: [] as number[], newcomer: [] as number[], known: [] as number[] };
  for (let round = 0; round < ROUNDS; round += 1) {
    const blank = await timeUntil(browser, blankApp, 'Ready');
    times.blank.push(blank);
    sandbox.line.mend();
    sandbox.line.break({ path: '', delay: blank * ANSWER });
    times.newcomer.push(await timeUntil(browser, sandbox.url, 'Sign In'));
    times.known.push(await timeUntil(browser, sandbox.url, 'WatchList', { storageState }));
  }
  await sandbox.stop();
  const [blank, newcomer, known] = [median(times.blank), median(times.newcomer), median(times.known)];
  console.log(
    `Blank app ${blank.toFixed(0)} ms, first screen ${newcomer.toFixed(0)} ms, home tabs ${known.toFixed(0)} ms`,
  );
  return { newcomer: newcomer / blank, known: known / blank };
}
