import { type App, expect, TRADING_HOURS, test } from './app';

test.use({ time: TRADING_HOURS });

/** The name of the screen that is shown, and what it has found. */
function shown({ page }: App) {
  const choice = page.getByRole('combobox').filter({ visible: true }).first();
  const rows = page.getByRole('button', { name: /\$\d+\.\d\d/ }).filter({ visible: true });
  return { choice, rows, found: async () => (await rows.allTextContents()).join() };
}

async function openScreen(app: App, name: string) {
  await app.enter();
  await app.page.getByRole('radio', { name: 'Screeners', exact: true }).click();
  await app.press(name);
}

test('a filter of one’s own finds what it asks for, is changed and makes way for a screen', async ({
  app,
  sandbox,
}) => {
  const { page } = app;
  const { choice, rows, found } = shown(app);
  const openFilter = async () => {
    await app.press('Filter');
    await app.sees('Condition');
  };
  const criterion = (name: string) => page.getByRole('tab', { name, exact: true }).click();
  const condition = (name: string) => page.getByRole('checkbox', { name, exact: true });
  const pick = async (field: string, value: string) => {
    await page.getByRole('combobox', { name: field, exact: true }).first().click();
    await page.getByRole('option', { name: value, exact: true }).click();
  };
  const asked = () => sandbox.line.callsTo('v2/stock-screener').at(-1)?.body;
  const wholePage = { pagination: { page: 1, size: 20 } };

  await openScreen(app, 'Large-Cap Dividend Stocks');
  await expect(choice).toHaveText('Large-Cap Dividend Stocks');
  await expect.poll(found).toContain('Qualcomm');

  await openFilter();
  await expect(app.button('Apply')).toBeDisabled();
  await condition('More than').click();
  await expect(app.button('Apply')).toBeDisabled();
  await pick('Select', '1T');
  await app.look('filter');
  await app.press('Apply');
  await expect(choice).toHaveText('Custom');
  await expect.poll(found).toContain('Microsoft');
  expect(await found()).not.toContain('Qualcomm');
  expect(asked()).toEqual({ market_cap: { more_than: 1_000_000 }, ...wholePage });

  await openFilter();
  await expect(condition('More than')).toBeChecked();
  await condition('Between').click();
  await pick('Select', '100B');
  await pick('Select', '50B');
  await app.sees("'Less than' value cannot be smaller than 'More than' value");
  await expect(app.button('Apply')).toBeDisabled();
  await app.look('filter-refused');
  await pick('Select', '200B');
  await criterion('Dividend Ex-Date');
  await condition('Before').click();
  await page.getByRole('button', { name: 'Before' }).click();
  await app.press('Confirm');
  await app.look('filter-date');
  await app.press('Apply');
  await expect.poll(found).toContain('Texas Instruments');
  expect(await found()).not.toContain('Microsoft');
  expect(asked()).toEqual({
    market_cap: { more_than: 100_000, less_than: 200_000 },
    dividend_ex_date: { before: '2026-12-22' },
    ...wholePage,
  });

  await choice.click();
  await page.getByRole('radio', { name: 'Growth Stocks', exact: true }).click();
  await expect.poll(found).toContain('Palantir');
  await openFilter();
  await expect(condition('Before')).not.toBeChecked();
  await criterion('P/E Ratio %');
  await condition('Less than').click();
  await pick('Select', '1');
  await app.press('Apply');
  await app.sees('No matching stock found');

  sandbox.line.break({ path: 'v2/stock-screener', answer: { status: 503 } });
  await openFilter();
  await app.press('Apply');
  await app.sees('Something went wrong. Try again!');
  sandbox.line.mend();
  await app.press('Back');
  await app.press('Income Stocks');
  await expect(choice).toHaveText('Income Stocks');
  await expect.poll(() => rows.count()).toBeGreaterThan(0);
});

test('on a slow line, what one screen has found never stands under the name of another', async ({
  app,
  sandbox,
}) => {
  const { choice, rows, found } = shown(app);
  await openScreen(app, 'Large-Cap Dividend Stocks');
  await expect.poll(found).toContain('Qualcomm');

  // Whoever comes back gets new prices of the indices and of the list, here only after they have chosen another screen.
  const prices = [0, 1].map(() => sandbox.line.hold('polygon/fmv'));
  const find = sandbox.line.hold('v2/stock-screener');
  const renewed = app.page.waitForResponse(/fmv.*QCOM/);
  await app.setVisible(false);
  await app.setVisible(true);
  await choice.click();
  await app.page.getByRole('radio', { name: 'Undervalued Stocks', exact: true }).click();
  await expect(choice).toHaveText('Undervalued Stocks');
  for (const send of prices) send();
  await (await renewed).finished();
  await app.page.waitForTimeout(300);
  await expect(rows).toHaveCount(0);

  const sendPrice = sandbox.line.hold('polygon/fmv');
  const asked = app.page.waitForRequest(/fmv.*NVDA/);
  find();
  await asked;
  await expect(app.page.getByText(/Something went wrong/)).toHaveCount(0);
  sendPrice();
  await expect.poll(found).toContain('Nvidia');
  await expect(rows).toHaveCount(1);
});
