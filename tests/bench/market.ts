import type { Browser, Page } from '@playwright/test';
import { startSandbox } from '../../sandbox/sandbox';
import { App, TRADING_HOURS } from '../browser/app';
import { newPage, slowDown } from './pages';

const ROWS = 50;
const PRICES_A_SECOND = 500;
const WATCHED = 8000;

interface Stream {
  address: string;
  protocols: string[];
  symbols: string[];
}

/** The least that a page can do with the stream: write each price and its change as plain text. */
function writePrices({ address, protocols, symbols }: Stream) {
  const rows = new Map(
    symbols.map((symbol) => {
      const row = document.body.appendChild(document.createElement('div'));
      const [price, change] = [new Text(), new Text()];
      row.append(symbol, ' ', price, ' ', change);
      return [symbol, { price, change }];
    }),
  );
  const socket = new WebSocket(address, protocols);
  socket.onopen = () => socket.send(JSON.stringify({ symbol: symbols.join() }));
  socket.onmessage = ({ data }) => {
    for (const { Symbol: symbol, LastPx, Change, ChangePercent } of JSON.parse(data).data ?? []) {
      const row = rows.get(symbol);
      if (!row) continue;
      row.price.data = `$${LastPx.toFixed(2)}`;
      row.change.data = `${Change.toFixed(2)} (${ChangePercent.toFixed(2)}%)`;
    }
  };
}

/** Gives what tells the milliseconds for which a page's main thread has worked, however busy the machine is. */
async function workOf(page: Page) {
  const session = await page.context().newCDPSession(page);
  await session.send('Performance.enable', { timeDomain: 'threadTicks' });
  return async () => {
    const { metrics } = await session.send('Performance.getMetrics');
    return (metrics.find(({ name }) => name === 'TaskDuration')?.value ?? 0) * 1000;
  };
}

/** The longest task of a while, in milliseconds; the browser tells only of those over 50. */
async function longestTask(page: Page) {
  await slowDown(page);
  return page.evaluate(
    (watched) =>
      new Promise<number>((resolve) => {
        let longest = 0;
        new PerformanceObserver((entries) => {
          for (const { duration } of entries.getEntries()) longest = Math.max(longest, duration);
        }).observe({ entryTypes: ['longtask'] });
        setTimeout(() => resolve(longest), watched);
      }),
    WATCHED,
  );
}

/**
 * How much more a watchlist of moving prices works than a bare page that shows the same, both at the same time, and its
 * longest task in milliseconds.
 */
export async function measureMarket(browser: Browser) {
  const sandbox = await startSandbox({ app: 'dist/web' });
  const { world } = sandbox;
  world.clock.set(TRADING_HOURS);
  world.stream.rate = PRICES_A_SECOND;
  const symbols = world.market.companies.slice(0, ROWS).map(({ symbol }) => symbol);
  const list = world.personBy('asha@trader.test')?.watchlists[0];
  if (list) list.entries = symbols.map((symbol) => ({ symbol, type: 'equity' }));

  const page = await newPage(browser);
  await page.clock.setFixedTime(TRADING_HOURS);
  const app = new App(page, sandbox);
  await app.enter();
  await app.tab('WatchList').click();
  await page.setViewportSize({ width: 430, height: ROWS * 80 + 400 });
  const shown = app.button(/\$\d/);
  while ((await shown.count()) < ROWS || world.stream.subscribed.length < ROWS)
    await page.waitForTimeout(100);

  const bare = await newPage(browser);
  await bare.setViewportSize({ width: 430, height: ROWS * 80 + 400 });
  const token = await page.evaluate(() => {
    const tokens = Object.entries(localStorage).find(([name]) => name.includes('auth-tokens'));
    return JSON.parse(tokens?.[1] ?? '{}').accessToken;
  });
  const address = sandbox.settings.MARKET_DATA_SOCKET;
  await bare.evaluate(writePrices, { address, protocols: ['market-data', `bearer.${token}`], symbols });
  await bare.getByText('$').last().waitFor();

  const pages = [await workOf(page), await workOf(bare)];
  const work = () => Promise.all(pages.map((read) => read()));
  const [appBefore = 0, bareBefore = 0] = await work();
  await page.waitForTimeout(WATCHED);
  const [appAfter = 0, bareAfter = 0] = await work();
  await bare.context().close();
  const longest = await longestTask(page);
  await sandbox.stop();
  return { ratio: (appAfter - appBefore) / (bareAfter - bareBefore), longest };
}
