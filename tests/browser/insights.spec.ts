import { expect, TRADING_HOURS, test } from './app';

test.use({ time: TRADING_HOURS });

test('the pages with examples show all of them', async ({ app }) => {
  await app.enter();
  const tab = (name: string) => app.tab(name).click();

  await app.goTo('News');
  await expect(app.page.getByRole('button', { name: /^(AAPL|MSFT|TSLA|AMZN|GOOG|FB)/ })).toHaveCount(35);
  await app.sees('February 04, 2025 10:39 AM');
  await app.look('news-list');
  await app.press(/^TSLA.*Asia/);
  await app.page.locator('iframe').waitFor();

  await app.goTo('ChartPattern');
  await app.sees('LTP: $150.25');
  await app.sees('Published Date: 01/02/2025');
  await app.look('patterns');
  await tab('Categories');
  await app.sees('230 Stocks');
  await app.look('patterns-categories');
  await app.press(/Double Top/);
  await expect(app.tab('Categories')).toBeHidden();
  await app.sees('LTP: $150.25');

  await app.goTo('Fiidii');
  await app.sees('22/12/2026');
  await app.sees('-5.57%');
  await app.look('flows');
  await tab('FPI Sectoral');
  await app.sees('Financial Services');

  await app.goTo('Ipo');
  await tab('Listed');
  await app.sees('$64');
  await app.look('offerings');

  await app.goTo('Sectorial');
  await app.heading('Buying Power');
  await tab('Market Trends');
  await app.look('sectorial');
});

test.describe('on a phone with a calendar of its own', () => {
  test.use({ locale: 'fa-IR' });

  test('a date names the month that its day and its year belong to', async ({ app }) => {
    await app.enter();
    await app.goTo('News');
    await app.sees('فوریه 04, 2025 10:39 AM');
  });
});
