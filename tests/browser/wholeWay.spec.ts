import { expect, TRADING_HOURS, test } from './app';
import { type Answers, Applicant } from './questionnaire';

test.use({ time: TRADING_HOURS });

const EMAIL = 'tara@example.test';
const PASSWORD = 'Strong#2026';

/** No more than has to be said. */
const pages: readonly Answers[] = [
  {
    'Father’s First Name': 'Mohan',
    Gender: 'Female',
    'Date of Birth': '02/29/1988',
    'PIN Code': '560001',
    State: 'Karnataka',
    City: 'Bengaluru',
    'Address Line 1': '12, 4th Cross',
    'Do letters reach you at this address?': 'Yes',
    'Investment Objective': 'Growth',
    'Risk Tolerance': 'High',
    'Annual Income': 'Up to $10,000',
    Occupation: 'Student',
  },
  {
    'PAN Number': 'ABCDE1234F',
    'Upload PAN Card': 'pan.png',
    'Aadhaar Number': '234567890123',
    'Upload Front of Aadhaar': 'front.png',
    'Upload Back of Aadhaar': 'back.png',
    'A Photo of You': 'me.png',
    'Country of Birth': 'India',
    'City of Birth': 'Kolkata',
    'National ID Number': 'ABCDE1234F',
  },
  { 'Who receives your account after your death?': 'Name nobody' },
  { Signature: 'Tara Souza' },
];

test('from the first start to the last sign-out, with money in and out between them', async ({ app }) => {
  test.setTimeout(180_000);
  const { page } = app;

  await app.open();
  await app.press('Sign Up');
  await app.type('First Name', 'Tara');
  await app.type('Last Name', 'Souza');
  await app.choose('Tax Residency', 'Resident Indian');
  await app.type('Phone Number', '9123456780');
  await app.type('Email', EMAIL);
  await app.type('Password', PASSWORD);
  await app.type('Retype Password', PASSWORD);
  await page.getByRole('checkbox').click();
  await app.press('Create Now');
  await app.sees('You can resend code in');
  await app.type('Code', app.lastCode());
  await app.press('Confirm');
  await app.look('way-1');

  await app.press('No');
  await app.sees('About You');
  const applicant = new Applicant(app, EMAIL);
  for (const [index, answers] of pages.entries()) {
    await applicant.says(answers);
    if (index < pages.length - 1) await applicant.goesOn();
  }
  await applicant.handsIn();
  await applicant.isThanked();
  await app.look('way-2');
  await app.press('Login');

  // The brokerage accepts the application.
  applicant.application.touch('custodian_complete');
  applicant.application.person.isLinked = true;
  await app.signIn(EMAIL, PASSWORD);
  await app.sees('Important Disclosure');
  await app.press('I Agree');
  await expect(app.page.getByRole('heading', { name: 'Important Disclosure' })).toBeHidden();
  await app.press('I Agree');
  await app.press('Enable Now');
  await app.atHome();
  const { account, funding } = applicant.application.person;

  await app.press('Funds');
  await app.press('Bank Details');
  await app.press('Add New Bank');
  await app.type('Account Number', '50100212341234');
  await app.type('IFSC Code', 'HDFC0001234');
  await app.press('Add');
  await app.sees('Approval Pending');
  // The bank is approved a minute later.
  await app.pass(1.1);
  await app.press('Back');
  await app.press('Deposit Funds');
  await app.type('PAN Number', 'ABCDE1234F');
  await app.type('Amount (INR)', '50000');
  await app.press('Proceed');
  await page.getByRole('checkbox', { name: /self-funded/ }).click();
  await app.button('Proceed').last().click();
  const provider = page.frameLocator('iframe[title="Payment Gateway"]');
  await provider.getByRole('button', { name: 'Pay now' }).click();
  await app.heading('Funding History');
  await app.look('way-4');
  expect(account.cash).toBe(569.15);
  for (const _ of ['history', 'deposit', 'funds']) await app.press('Back');

  await app.press('Search');
  await app.type('Search Symbol', 'AAPL');
  await app.press(/Apple Inc/);
  await app.press('Buy');
  await app.type('Quantity', '1');
  await app.press('Place Order');
  await app.press('Confirm Order');
  await app.sees('Buy Order Received');
  await app.press('Go to Order');
  await app.tab('Portfolio').click();
  await app.sees('Apple Inc');
  await app.look('way-5');
  expect(account.positions).toMatchObject([{ symbol: 'AAPL', quantity: 1 }]);

  await app.press('Funds');
  await app.press('Withdraw Funds');
  await app.type('Enter amount in USD', '100');
  await app.press('Continue');
  await app.sees(/successfully initiated/);
  await app.look('way-6');
  expect(funding.withdrawals).toMatchObject([{ amount: 100 }]);
  await app.button('Close').click({ position: { x: 200, y: 60 } });
  for (const _ of ['withdrawal', 'funds']) await app.press('Back');

  await app.press('More');
  await app.press('Profile');
  await app.press('Logout');
  await app.press('Yes');
  await app.heading('Login');
  await app.look('way-7');
});
