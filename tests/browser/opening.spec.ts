import { type App, expect, test } from './app';

const start = async (app: App, email: string) => {
  await app.open();
  await app.press('Sign In');
  await app.signIn(email);
};

/** Gives consent on the page that the browser opens beside the app, which closes itself. */
async function share(app: App, choice: string) {
  await app.press('Yes');
  await app.sees('Confirm DigiLocker Information');
  const [consent] = await Promise.all([app.page.waitForEvent('popup'), app.press('Yes, Confirm')]);
  await Promise.all([consent.waitForEvent('close'), consent.getByText(choice).click()]);
}

test('documents fill in what they hold, after a first try without one of them', async ({ app }) => {
  await start(app, 'nila@example.test');
  await app.sees('Do you have a DigiLocker Account?');
  await app.look('digi-start');
  await share(app, 'Share PAN only');
  await app.sees('Fetching Documents');
  await app.look('digi-fetching');
  await app.sees('Unable to Fetch Documents');
  await app.look('digi-failed');
  await app.press('Proceed with Manual Flow');
  await app.sees('About You');
  await app.look('questionnaire');
});

test.describe('at sign-in', () => {
  const ways = [
    ['created', 'Do you have a DigiLocker Account?'],
    ['submitted', 'Your application form is under review.'],
    ['compliance_rejected', 'Please contact'],
    ['approved', 'Your application form has been Approved.'],
    ['compliance_approved', 'Your application form has been Approved.'],
    ['custodian_closed', 'Reopen Your Account'],
    ['closed', 'Do you have a DigiLocker Account?'],
  ] as const;
  for (const [status, text] of ways)
    test(`an application that is "${status}" leads to its place`, async ({ app }) => {
      await start(app, `${status}@opening.test`);
      await app.sees(text);
      await app.look(`status-${status}`);
      expect(app.sandbox.world.opening.of(personOf(app, status)).length).toBe(status === 'closed' ? 2 : 1);
    });
});

const personOf = (app: App, status: string) => {
  const person = app.sandbox.world.personBy(`${status}@opening.test`);
  if (!person) throw new Error(status);
  return person;
};
