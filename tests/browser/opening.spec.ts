import { type App, expect, test } from './app';

const start = async (app: App, email: string) => {
  await app.open();
  await app.press('Sign In');
  await app.signIn(email);
};

const personOf = (app: App, email: string) => {
  const person = app.sandbox.world.personBy(email);
  if (!person) throw new Error(email);
  return person;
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

/** A picture of one dot. */
const photo = {
  name: 'me.png',
  mimeType: 'image/png',
  buffer: Buffer.from(
    'iVBORw0KGgoAAAANSUhEUgAAAAEAAAABCAYAAAAfFcSJAAAADUlEQVR42mNk+M9QDwADhgGAWjR9awAAAABJRU5ErkJggg==',
    'base64',
  ),
};

/** Answers a question that offers its choices side by side. */
const answer = (app: App, question: string, choice: string) =>
  app.page
    .getByRole('radiogroup', { name: question })
    .getByRole('radio', { name: choice, exact: true })
    .click();

test('a resident goes from the documents to the application number', async ({ app }) => {
  test.setTimeout(120_000);
  const { page } = app;
  await start(app, 'nila@example.test');
  await share(app, 'Share PAN and Aadhaar');
  await app.sees('Do letters reach you at this address?');
  await app.look('journey-1');
  await answer(app, 'Do letters reach you', 'Yes');
  await app.choose('Investment Objective', 'Growth');
  await answer(app, 'Risk Tolerance', 'Medium');
  await app.choose('Annual Income', 'Up to $10,000');
  await app.choose('Occupation', 'Student');
  // The line is lost for a moment: nothing of the page goes with it.
  await page.context().setOffline(true);
  await app.sees('You’re offline');
  await page.context().setOffline(false);
  await app.press('Continue');

  await app.press('A Photo of You *');
  const [chooser] = await Promise.all([page.waitForEvent('filechooser'), app.press('Gallery')]);
  await chooser.setFiles(photo);
  await app.choose('Country of Birth', 'India');
  await app.type('City of Birth', 'Mysuru');
  await app.look('journey-2');
  await app.press('Next');

  await answer(app, 'Who receives', 'Name somebody');
  await app.type('Name of Nominee 1', 'Meera Iyer');
  await app.choose('Relationship of Nominee 1', 'Parent');
  await app.type('Share of Nominee 1 (%)', '60');
  await answer(app, 'Is Nominee 1 younger', 'No');
  await answer(app, 'Add a second nominee', 'No');
  await app.press('Continue');
  await app.sees('Total percentage of all nominees must be 100%');
  await app.look('journey-3');
  await app.type('Share of Nominee 1 (%)', '100');
  await app.press('Continue');

  await app.type('Enter your name for signature', 'Nila Iyer');
  // The signature is drawn before its section closes.
  await app.press('Agreements');
  await page.getByRole('checkbox', { name: 'I Agree and Sign' }).click();
  await app.press('Submit Form');
  await app.sees('Please accept agreement before submitting');
  await app.look('journey-4');
  await page.getByRole('checkbox', { name: 'By signing' }).click();
  await app.press('Submit Form');
  await app.sees('Your application form has been submitted successfully.');
  await app.look('journey-end');

  const [application] = app.sandbox.world.opening.of(personOf(app, 'nila@example.test'));
  await app.sees(`Your Application Number is A${100_000 + (application?.id ?? 0)}`);
  expect(application?.status).toBe('compliance_in_review');
  expect(application?.told).toMatchObject({
    'applicant.primary.name.first': 'NILA',
    'applicant.primary.dob': '03/07/1990',
    'applicant.primary.address.mailing.same-as-home': 'yes',
    'application.suitability.annual-income': '0-10000',
    'applicant.primary.birth-country.city': 'Mysuru',
    'applicant.primary.document.self-portrait.image': 'me.png',
    'application.tod.beneficiary.1.name.legal': 'Meera Iyer',
    'application.tod.beneficiary.1.share-percent': '100',
    'applicant.primary.document.signature.image': expect.stringContaining('digital-signature'),
    'application.legalese.tod': 'agree',
  });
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
      expect(app.sandbox.world.opening.of(personOf(app, `${status}@opening.test`)).length).toBe(
        status === 'closed' ? 2 : 1,
      );
    });
});
