import { fillIn } from '../../sandbox/opening/fillIn';
import { type App, test } from './app';
import { type Answers, Applicant } from './questionnaire';

test.describe.configure({ timeout: 120_000 });

/** On each page something typed, chosen and picked, and answers that take others away. */
const pages: Record<string, Answers> = {
  'About You': {
    'Middle Name': 'Rose',
    Gender: 'Female',
    'Date of Birth': '12/31/1979',
    'Do letters reach you at this address?': 'Yes',
    Occupation: 'Other',
    'What do you do?': 'I sail',
  },
  'KYC Verification': {
    'Are you a politically exposed person?': 'Yes',
    'Country of Birth': 'Oman',
    'Identity Document': 'Driving License',
    'License Number': 'KL 07 1234',
    'Upload License': 'license.png',
  },
  Nominees: {
    'Name of Nominee 1': 'Ravi Thomas',
    'Share of Nominee 1 (%)': '60',
    'Add a second nominee?': 'Yes',
    'Name of Nominee 2': 'Tara Thomas',
    'Relationship of Nominee 2': 'Child',
    'Share of Nominee 2 (%)': '40',
    'Is Nominee 2 younger than 18?': 'Yes',
    'Birth Date of Nominee 2': '05/31/2015',
    'Add a third nominee?': 'No',
  },
  Signature: { Signature: 'Leela Thomas', 'I also want them on paper': 'true' },
};
const titles = Object.keys(pages);

/** Leads through pages on which nothing is left to say. */
async function goTo(app: App, title = '') {
  for (const before of titles.slice(0, titles.indexOf(title))) {
    await app.sees(before);
    await app.press(/^(Continue|Next)$/);
  }
  await app.sees(title);
}

for (const [index, title] of titles.entries())
  test(`“${title}” is gone on with after every interruption`, async ({ app, page, sandbox: { line } }) => {
    const applicant = new Applicant(app, 'abroad@opening.test');
    const { application, email, says, handsIn, goesOn } = applicant;
    const next = titles[index + 1];
    const answers = pages[title] ?? {};
    // The second page asks for this too, though nobody sees it.
    const given: Answers = index ? { 'Do you claim the benefits of a tax treaty?': 'No' } : {};
    fillIn(application, next ? undefined : index);
    await app.open();
    await app.press('Sign In');
    await app.signIn(email);
    await goTo(app, title);

    // The session ends while the page is being saved.
    const [[label, words] = ['', '']] = Object.entries(answers);
    await says({ [label]: words });
    line.break({ path: 'applications/answer', answer: { status: 401 } });
    await (next ? goesOn() : handsIn());
    await app.heading('Login');
    line.mend();
    await app.signIn(email);
    await goTo(app, title);

    // What is typed next outlives the loss of the line before it is saved.
    applicant.beginsAnew(given);
    await says(answers);
    await page.context().setOffline(true);
    await app.sees('You’re offline');
    await page.context().setOffline(false);
    await goTo(app, title);
    await (next ? goesOn() : handsIn());
    await (next ? app.sees(next) : applicant.isThanked());
    applicant.isUnderstood();

    // The app is closed and opened again.
    await app.open();
    await (next ? goTo(app, next) : app.sees('Your application form is under review.'));
    applicant.isUnderstood();
  });
