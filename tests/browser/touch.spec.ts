import { SEEDED_PASSWORD } from '../../sandbox/world';
import { type App, expect, test } from './app';

/** How much a finger can hit of something small, and whether it belongs to that alone. */
const room = async (app: App, role: 'link' | 'checkbox' | 'radio' | 'button', name: string | RegExp) => {
  const target = app.page.getByRole(role, { name, exact: true });
  await expect(target).toBeVisible();
  return target.evaluate((element) => {
    const { left, top, width, height } = element.getBoundingClientRect();
    const isHit = (y: number) => element.contains(document.elementFromPoint(left + width / 2, y));
    return isHit(top + 1) && isHit(top + height - 1) ? Math.round(height) : 0;
  });
};

for (const viewport of [
  { width: 430, height: 932 },
  { width: 360, height: 640 },
])
  test.describe(`on a phone ${viewport.width} wide`, () => {
    test.use({ viewport });

    test('fingers find what is small, and the tabs stand on one line', async ({ app }) => {
      await app.open();
      await app.press('Sign In');
      for (const name of ['Forgot Password?', 'Sign Up'])
        expect(await room(app, 'link', name)).toBeGreaterThan(43);
      await app.follow('Sign Up');
      for (const name of ['Terms', 'Privacy Policy.'])
        expect(await room(app, 'link', name)).toBeGreaterThan(43);
      expect(await room(app, 'checkbox', /agree/)).toBeGreaterThan(43);
      await app.look(`touch-sign-up-${viewport.width}`);
      await app.press('Back');

      await app.signIn('asha@trader.test', SEEDED_PASSWORD);
      await app.press('I Agree');
      await app.press('Enable Now');
      await app.atHome();
      const lines = ['Explore', 'Search', 'Order'].map(async (label) => {
        const box = await app.text(label).boundingBox();
        return Math.round((box?.y ?? 0) * 2);
      });
      expect(new Set(await Promise.all(lines)).size).toBe(1);
      await app.look(`touch-home-${viewport.width}`);

      await app.tab('Order').click();
      expect(await room(app, 'button', 'Know About Your Order status')).toBeGreaterThan(43);
      await app.goTo('StockDetail', { symbol: 'TSLA' });
      await app.press(/^Add to watchlist/);
      await expect.poll(() => room(app, 'radio', 'WatchList 1')).toBeGreaterThan(43);
    });
  });
