import { expect, test } from './app';

test('a resident opens the questionnaire by hand', async ({ app }) => {
  await app.open();
  await app.press('Sign In');
  await app.signIn('nila@example.test');
  await app.sees('Do you have a DigiLocker Account?');
  await app.look('digi-start');
  await app.press('Yes');
  await app.sees('Confirm DigiLocker Information');
  await app.look('digi-confirm');
  await app.press('Cancel');
  await app.press('No');
  await app.sees('About You');
  await app.look('page-1');
  await app.press('Continue');
  await app.look('page-1-missing');
  expect(true).toBe(true);
});
