// `npm run bench`: ratios measured in one run, so that a noisy machine doesn't matter.
import { mkdirSync, readFileSync } from 'node:fs';
import { createServer } from 'node:http';
import { chromium } from '@playwright/test';
import { tsImport } from 'tsx/esm/api';
import { findBrowser, installPackages, run } from './setUp.mjs';

installPackages();
const executablePath = findBrowser();
const { startSandbox } = await tsImport('../sandbox/sandbox.ts', import.meta.url);
const { modelRatio } = await tsImport('../tests/bench/models.ts', import.meta.url);

const SLOWDOWN = 4;
const ROUNDS = 7;
const median = (figures) => figures.sort((a, b) => a - b)[figures.length >> 1];

/** The milliseconds from the start of a page until it shows a text, in a browser that has never seen it. */
async function firstScreen(browser, address, text) {
  const context = await browser.newContext({ viewport: { width: 430, height: 932 } });
  const page = await context.newPage();
  const session = await context.newCDPSession(page);
  await session.send('Emulation.setCPUThrottlingRate', { rate: SLOWDOWN });
  await page.addInitScript((wanted) => {
    const look = () => {
      if (document.body?.textContent.includes(wanted)) globalThis.shownAt = performance.now();
      else requestAnimationFrame(look);
    };
    look();
  }, text);
  await page.goto(address);
  await page.waitForFunction(() => globalThis.shownAt);
  const shownAt = await page.evaluate(() => globalThis.shownAt);
  await context.close();
  return shownAt;
}

/** A page with nothing but a text, bundled in the same way as the app. */
async function serveBlankApp() {
  mkdirSync('dist/blank', { recursive: true });
  const target = ['--platform', 'web', '--dev', 'false', '--minify', 'true'];
  run('npx', [
    ...['expo', 'export:embed', '--entry-file', 'tests/bench/blank.tsx'],
    ...target,
    ...['--bundle-output', 'dist/blank/blank.js'],
  ]);
  const script = readFileSync('dist/blank/blank.js');
  const page = '<!doctype html><div id="root"></div><script src="/blank.js" defer></script>';
  const server = createServer((request, response) => {
    const isScript = request.url === '/blank.js';
    response
      .setHeader('content-type', isScript ? 'text/javascript' : 'text/html')
      .end(isScript ? script : page);
  });
  await new Promise((resolve) => server.listen(0, resolve));
  return { address: `http://localhost:${server.address().port}`, stop: () => server.close() };
}

async function launchRatio() {
  const blank = await serveBlankApp();
  const sandbox = await startSandbox({ app: 'dist/web' });
  const browser = await chromium.launch({ executablePath });
  const times = { app: [], blank: [] };
  for (let round = 0; round < ROUNDS; round += 1) {
    times.blank.push(await firstScreen(browser, blank.address, 'Ready'));
    times.app.push(await firstScreen(browser, sandbox.url, 'Sign In'));
  }
  await browser.close();
  await sandbox.stop();
  blank.stop();
  console.log(`App ${median(times.app).toFixed(0)} ms, blank app ${median(times.blank).toFixed(0)} ms`);
  return median(times.app) / median(times.blank);
}

const ROWS = 50;
const TRADING_HOURS = '2026-12-22T15:00:00Z';
const WATCHED = 5000;

/** The share of the main thread that a full screen of moving prices takes, and its longest task in milliseconds. */
async function busyMarket() {
  const sandbox = await startSandbox({ app: 'dist/web' });
  const { world } = sandbox;
  world.clock.set(TRADING_HOURS);
  world.stream.rate = 500;
  const [list] = world.personBy('asha@trader.test').watchlists;
  list.entries = world.market.companies.slice(0, ROWS).map(({ symbol }) => ({ symbol, type: 'equity' }));

  const browser = await chromium.launch({ executablePath });
  const page = await browser.newPage({ viewport: { width: 430, height: 932 } });
  await page.clock.setFixedTime(TRADING_HOURS);
  const press = (name) => page.getByRole('button', { name, exact: true }).click();
  await page.goto(sandbox.url);
  await press('Sign In');
  await page.getByLabel('Email').fill('asha@trader.test');
  await page.getByLabel('Password', { exact: true }).fill('Lumeno@2026');
  for (const name of ['Continue', 'I Agree', 'Enable Now']) await press(name);
  await page.getByRole('tab', { name: 'WatchList' }).click();
  await page.setViewportSize({ width: 430, height: ROWS * 80 + 400 });
  const shown = page.getByRole('button', { name: /\$\d/ });
  while ((await shown.count()) < ROWS || world.stream.subscribed.length < ROWS)
    await page.waitForTimeout(100);
  await page.waitForTimeout(3000);

  const session = await page.context().newCDPSession(page);
  await session.send('Emulation.setCPUThrottlingRate', { rate: SLOWDOWN });
  await session.send('Performance.enable');
  const busy = async () => {
    const { metrics } = await session.send('Performance.getMetrics');
    return metrics.find(({ name }) => name === 'TaskDuration').value * 1000;
  };
  await page.evaluate(() => {
    globalThis.longest = 0;
    new PerformanceObserver((entries) => {
      for (const { duration } of entries.getEntries())
        globalThis.longest = Math.max(globalThis.longest, duration);
    }).observe({ entryTypes: ['longtask'] });
  });
  const before = await busy();
  await page.waitForTimeout(WATCHED);
  const share = (await busy()) - before;
  const longest = await page.evaluate(() => globalThis.longest);
  await browser.close();
  await sandbox.stop();
  return { share: share / WATCHED, longest };
}

run('node', ['scripts/buildWeb.mjs']);
const market = await busyMarket();
const rows = [
  ['First screen ÷ a blank app', await launchRatio(), 2.5],
  ['Making models of an answer ÷ parsing it', modelRatio(), 3],
  ['Main thread used by 50 rows and 500 prices a second', market.share, 0.3],
  ['Longest task while they move, in ms (0: none over 50)', market.longest, 50],
];
console.table(rows.map(([figure, ratio, limit]) => ({ figure, ratio: Number(ratio.toFixed(2)), limit })));
process.exit(rows.every(([, ratio, limit]) => ratio <= limit) ? 0 : 1);
