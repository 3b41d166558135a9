import { expect, TRADING_HOURS, test } from './app';

test.use({ time: TRADING_HOURS });

test('a filter of one’s own finds what it asks for, is changed and makes way for a screen', async ({
  app,
  sandbox,
}) => {
  const { page } = app;
  const choice = page.getByRole('combobox').filter({ visible: true }).first();
  const rows = page.getByRole('button', { name: /\$\d+\.\d\d/ }).filter({ visible: true });
  const found = async () => (await rows.allTextContents()).join();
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

  await app.enter();
  await page.getByRole('radio', { name: 'Screeners', exact: true }).click();
  await app.press('Large-Cap Dividend Stocks');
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
