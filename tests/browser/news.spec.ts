import { type App, expect, TRADING_HOURS, test } from './app';

test.use({ time: TRADING_HOURS });

/** The newest that is titled like this. */
const openArticle = (app: App, title: RegExp) =>
  app.page.getByRole('button', { name: title }).first().click();

test('an article, the stock that it is about, and the same article again', async ({ app, sandbox }) => {
  await app.enter();
  await openArticle(app, /raises its outlook/);
  await app.heading('News');
  const article = app.page.frameLocator('iframe[title*=outlook]');
  await expect(article.getByText('called it <b>a relief</b>.')).toBeVisible();
  await app.look('article');

  const chip = article.locator('.symbol').first();
  const symbol = (await chip.textContent()) ?? '';
  await chip.click();
  await app.heading(symbol);
  await app.sees("Day's Price Range");
  await app.press('Back');
  await expect(chip).toBeVisible();
  expect(sandbox.line.callsTo('article-by-id')).toHaveLength(1);
  await app.press('Back');

  // Whoever leaves one article for another never sees the first.
  const answerLate = sandbox.line.hold('article-by-id');
  await openArticle(app, /raises its outlook/);
  await app.press('Back');
  await openArticle(app, /moved today/);
  await app.page.locator('iframe[title*=moved]').waitFor();
  answerLate();
  await expect
    .poll(() => sandbox.line.callsTo('article-by-id').map(({ status }) => status))
    .toEqual([200, 200, 200]);
  await expect(app.page.locator('iframe[title*=moved]')).toBeVisible();
  await app.press('Back');

  sandbox.line.break({ path: 'article-by-id', answer: { status: 500 } });
  await openArticle(app, /buy back shares/);
  await app.sees('Something went wrong');
  sandbox.line.mend();
  await app.setVisible(false);
  await app.setVisible(true);
  await app.page.locator('iframe[title*=buy]').waitFor();
});

test('a tutorial plays', async ({ app }) => {
  await app.enter();
  await app.goTo('LearningCenter');
  await app.heading('User Guide');
  await expect(app.page.getByRole('button').filter({ has: app.page.locator('img') })).toHaveCount(12);
  await app.look('learning');
  await app.press(/Stock Info/);
  const video = app.page.locator('video');
  await expect
    .poll(() => video.evaluate(({ currentTime, paused }: HTMLVideoElement) => currentTime > 0 && !paused))
    .toBe(true);
  expect(await video.evaluate(({ currentSrc }: HTMLVideoElement) => currentSrc)).toContain(
    '/Stock%20Info.mp4',
  );
  await app.look('tutorial');
  await app.press('Back');
  await app.heading('User Guide');
});

test.describe('on a small phone', () => {
  test.use({ viewport: { width: 360, height: 640 } });
  test('articles and tutorials fit', async ({ app }) => {
    await app.enter();
    await openArticle(app, /raises its outlook/);
    await app.page.locator('iframe[title*=outlook]').waitFor();
    await app.look('article-small');
    await app.press('Back');
    await app.goTo('LearningCenter');
    await app.look('learning-small');
    await app.press('Signup and Login');
    await app.page.locator('video').waitFor();
    await app.look('tutorial-small');
  });
});
