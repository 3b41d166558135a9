import { type App, expect, TRADING_HOURS, test } from './app';

test.use({ build: 'samples', time: TRADING_HOURS });

/** Home screens that the app has no way to any more. */
const show = (app: App, name: string) => app.open(`/#${encodeURIComponent(`${name}/Home`)}`);

/** All texts of the page, those beyond the edge of the screen too. */
const textOf = async (app: App) => (await app.page.locator('#root').innerText()).replace(/\s+/g, ' ');
const inThisOrder = (...texts: string[]) =>
  new RegExp(texts.map((text) => text.replace(/[$+().]/g, '\\$&')).join('.*'));

test('the first home screen shows its examples and the news, and leads to all of them', async ({ app }) => {
  await show(app, 'DashboardScreen');
  await app.sees('Price Movers');
  await app.look('first-home');
  const text = await textOf(app);
  expect(text).toMatch(
    inThisOrder(
      'Buying Power $10,500.25 Portfolio Value $12,656.50',
      "Today's Gain/Loss $5,489.50 Unrealized P&L $6,578.89 Unsettled Cash $1,267.77",
      "Today's P&L + $1200 (+5.89%) DOW +3.57% S&P 500 -1.57% NASDAQ +2.57% BMW -5.57%",
      'Price Movers',
      'Volume Gainers',
      '52 Week High',
      '52 Week Low',
      'Abacus Quarries Nv ABQNF $12.40 $0.15 1.22%',
      'News & Updates Show More Earnings Qualcomm Inc raises its outlook for the year',
      'Market Insights Sectoral FII & DII IPO Charts',
      'User Guide Show More Beginners First step towards financial independence',
      'Advanced Advance step towards financial independence',
      'Market Trends Learn technical fundamentals and strategies',
      'Signup and Login Funding Discover Search Signup and Login Discover Search Funding',
    ),
  );
  // The same five stocks under each of the four tabs.
  const stocks = async () => (await textOf(app)).match(/ (ABQNF|BRLTF|CNDRX|DLMNF|ESKRY) /g);
  await expect.poll(stocks).toHaveLength(20);

  const ways: [button: string | RegExp, heading: string][] = [
    [/ABQNF/, 'ABQNF'],
    [/Qualcomm/, 'News'],
    ['Sectoral', 'Buying Power'],
    ['FII & DII', 'FII & DII Activities'],
    ['IPO', 'IPO Listing'],
    ['Charts', 'Chart Patterns'],
  ];
  for (const [button, heading] of ways) {
    await app.button(button).first().click();
    await app.heading(heading);
    await app.button('Back').last().click();
  }
  await app.button('Signup and Login').first().click();
  await app.page.locator('video').waitFor();
});

test('the second home screen shows its lists with moving prices, and asks before it closes', async ({
  app,
  sandbox,
}) => {
  await show(app, 'DashboardV2Screen');
  await app.sees('Top ETFs');
  await app.sees('SPY');
  await app.look('second-home');
  const price = String.raw`-?\$[\d.]+k? -?\$[\d.]+ \(-?[\d.]+%\)`;
  const cards = (label: string, count: number) =>
    String.raw`${label}( [A-Z.]+ ${price} [^$]+ Market Cap: \$[\d.]+[bt]n){${count}}`;
  await expect
    .poll(() => textOf(app))
    .toMatch(
      new RegExp(
        [
          String.raw`^Dow Jones ETF \$[\d.]+ -?[\d.]+ \(-?[\d.]+%\) Invesco Trust ETF .* ETF Indices DIA .*`,
          cards('Top undervalued stocks', 1),
          cards('Top ETFs', 5),
          // The largest companies, and then those that are called popular elsewhere.
          cards('Top Trending Stocks', 5),
          `${cards('Top Stocks by Market Cap', 30)}$`,
        ].join(' '),
      ),
    );
  const lists = sandbox.line.callsTo('screener').filter(({ body }) => {
    const { paging } = body as { paging: { limit: number } };
    return paging.limit === 5;
  });
  expect(lists).toHaveLength(4);
  await expect.poll(() => sandbox.world.stream.subscribed).toContain('GLD');

  await expect(app.button('Previous')).toBeHidden();
  await app.press('Next');
  await expect(app.button('Previous')).toBeVisible();
  await app.press(/^SPDR S&P500 ETF/);
  await app.heading('SPY');
  await app.button('Back').last().click();

  const question = 'Are you sure you want to exit?';
  await app.page.keyboard.press('Escape');
  await app.sees(question);
  await app.page.keyboard.press('Escape');
  await expect(app.text(question)).toBeHidden();
  await app.page.keyboard.press('Escape');
  await app.press('Yes, Exit');
  // For whoever comes back; the browser keeps the page open.
  await app.heading('Enter your MPIN');
});

test('the first watchlists stand side by side, each with its search and its editor', async ({ app }) => {
  await show(app, 'WatchListScreen');
  await app.sees('Apple Inc');
  await app.tab('WatchList 2').click();
  await app.page.getByPlaceholder('Search watchlist').nth(1).fill('gold');
  const row = app.button(/Spdr Gold Shares/);
  await expect(row).toBeInViewport();
  await expect(app.button(/Invesco/)).toHaveCount(0);
  await row.click({ delay: 1000 });
  await app.heading('Edit WatchList');
  await expect(app.page.getByRole('textbox', { name: 'WatchList', exact: true })).toHaveValue('WatchList 2');
});
