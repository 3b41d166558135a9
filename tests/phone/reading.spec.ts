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

test('a finger on a price line scrolls the screen, unless it follows the line', { tag: '@android' }, async ({
  phone,
}) => {
  await phone.enter();
  await phone.press('Progressive Corp');
  const hasFinger = async () => (await phone.page('Price chart')).view.props.nestedScrollEnabled;
  /** Whether the page has the finger for itself at some time while it moves over these points. */
  const keeps = async (...points: [x: number, y: number][]) => {
    const seen: boolean[] = [];
    const watch = setInterval(async () => seen.push(await hasFinger()), 5);
    await phone.draw('Price chart', points);
    clearInterval(watch);
    return seen.includes(true);
  };
  expect(await keeps([100, 300], [103, 296], [104, 280], [130, 200])).toBe(false);
  expect(await keeps([100, 300], [103, 301], [112, 304], [130, 330])).toBe(true);
  // The next finger scrolls again.
  await expect.poll(hasFinger).toBe(false);
});
