import { test } from './app';
test('first look', async ({ app }) => {
  await app.open();
  await app.press('Sign In');
  await app.signIn();
  await app.look('sign-in-busy');
  await app.sees('I Agree');
  await app.look('disclosure');
  await app.press('I Agree');
  await app.page.waitForTimeout(1500);
  await app.look('2fa');
  await app.press('Enable Now');
  await app.page.waitForTimeout(1500);
  await app.look('home');
});
