import { TRADING_HOURS } from '../browser/app';
import { expect, test } from './phone';

test.use({ time: TRADING_HOURS });

test('an article leads to a stock and back, and a tutorial plays', async ({ phone }) => {
  await phone.enter();
  await phone.press(/raises its outlook/);
  const article = await phone.page(/raises its outlook/);
  article.says('null');
  article.says(JSON.stringify({ type: 'symbolClick', symbol: 'BRK.B' }));
  await phone.sees('BRK.B');
  await phone.sees("Day's Price Range");
  await phone.press('Market Stats');
  await phone.sees('Financials');
  await phone.pressBack();
  await phone.page(/raises its outlook/);
  await phone.pressBack();

  await phone.goTo('LearningCenter');
  await phone.press('Stock Info');
  await expect.poll(() => phone.device.videos.at(-1)?.playing).toBe(true);
  await phone.pressBack();
  await phone.sees('User Guide');
});
