import { type App, expect, test } from './app';
import { type Answers, Applicant } from './questionnaire';

test.describe.configure({ timeout: 120_000 });

/** What the app answers for everybody. */
const given = {
  'Are you a politically exposed person?': 'No',
  'Has a regulator acted against you in the last three years?': 'No',
  'Do you pay tax in another country than India?': 'No',
};

/** What somebody says on each page of the form. */
type Pages = readonly Answers[];

const resident: Pages = [
  {
    'Middle Name': 'Kumar',
    'Father’s First Name': 'Mohan',
    'Father’s Last Name': 'D’Souza-Bose',
    Gender: 'Male',
    'Date of Birth': '02/29/1988',
    Email: 'anil.bose@mail.test',
    'Mobile Number': '9811122233',
    'PIN Code': '560001',
    State: 'Karnataka',
    City: 'Bengaluru',
    'Address Line 1': '12, 4th Cross',
    'Address Line 2': 'Indiranagar & <Domlur>',
    'Do letters reach you at this address?': 'No',
    'Mailing Address': 'c/o Sen, 7 Park Street',
    'Mailing City': 'Kolkata',
    'Mailing State': 'West Bengal',
    'Mailing PIN Code': '700016',
    'Mailing Country': 'India',
    'Investment Objective': 'Growth',
    'Investment Experience': 'Limited',
    'Risk Tolerance': 'High',
    'Annual Income': '$10,001 to $50,000',
    'People you provide for': '3',
    Occupation: 'Other',
    'What do you do?': 'हारमोनियम restoration',
  },
  {
    'PAN Number': 'ABCDE1234F',
    'Upload PAN Card': 'pan.png',
    'Aadhaar Number': '234567890123',
    'Upload Front of Aadhaar': 'front.png',
    'Upload Back of Aadhaar': 'back.png',
    'A Photo of You': 'me.png',
    'Are you a politically exposed person?': 'Yes',
    'Has a regulator acted against you in the last three years?': 'Yes',
    'What was it about?': 'A late report',
    'Country of Birth': 'India',
    'City of Birth': 'Kolkata',
    'Do you pay tax in another country than India?': 'Yes',
    'Which country?': 'Singapore',
    'Tax number there': 'S1234567D',
    'In one more country?': 'Yes',
    'Which other country?': 'Germany',
    'Do you have a tax number there?': 'Yes',
    'Your tax number there': '12 345 678 901',
    'National ID Number': 'ABCDE1234F',
    'Is no tax number required of you?': 'No',
    'Does a special rate apply?': 'Yes',
    'Treaty paragraph under which benefits are claimed': 'Article 10',
    'Rate in percent': '15',
  },
  {
    'Who receives your account after your death?': 'Name somebody',
    'Name of Nominee 1': 'Meera Bose',
    'Relationship of Nominee 1': 'Parent',
    'Share of Nominee 1 (%)': '50',
    'Is Nominee 1 younger than 18?': 'No',
    'Add a second nominee?': 'Yes',
    'Name of Nominee 2': 'Ravi Bose',
    'Relationship of Nominee 2': 'Child',
    'Share of Nominee 2 (%)': '30',
    'Is Nominee 2 younger than 18?': 'Yes',
    'Birth Date of Nominee 2': '05/31/2015',
    'Add a third nominee?': 'Yes',
    'Name of Nominee 3': 'Tara Bose',
    'Relationship of Nominee 3': 'Child',
    'Share of Nominee 3 (%)': '20',
    'Is Nominee 3 younger than 18?': 'No',
  },
  { Signature: 'Anil Bose' },
];

const nonResident: Pages = [
  {
    'Middle Name': 'Rose',
    'Father’s First Name': 'Mathew',
    Gender: 'Female',
    'Date of Birth': '12/31/1979',
    Country: 'United Arab Emirates',
    'PIN Code': '00000',
    State: 'Dubai',
    City: 'Dubai',
    'Address Line 1': 'Villa 9, Jumeirah',
    'Do letters reach you at this address?': 'Yes',
    'Investment Objective': 'Income',
    'Risk Tolerance': 'Low',
    'Annual Income': 'More than $100,000',
    Occupation: 'Private sector',
  },
  {
    'Passport Number': 'Z1234567',
    'Upload Passport': 'passport.png',
    'Proof of Address': 'Utility Bill',
    'Upload Utility Bill': 'bill.pdf',
    'Country of Birth': 'India',
    'City of Birth': 'Kochi',
    'Are you a US citizen?': 'Yes',
    'Social Security Number': '123456789',
    'Treaty Country': 'United Arab Emirates',
    'Is no tax number required of you?': 'Yes',
    'Does a special rate apply?': 'No',
  },
  { 'Who receives your account after your death?': 'Name nobody' },
  { Signature: 'Leela Rose Thomas', 'I also want them on paper': 'true' },
];

async function begin(app: App, email: string) {
  await app.open();
  await app.press('Sign In');
  await app.signIn(email);
}

async function fillIn(applicant: Applicant, pages: Pages) {
  for (const [index, answers] of pages.entries()) {
    await applicant.says(answers);
    if (index < pages.length - 1) await applicant.goesOn();
  }
  await applicant.handsIn();
  await applicant.isThanked();
}

test('a resident without digital documents fills in every page, on a slow line', async ({ app }) => {
  const applicant = new Applicant(app, 'created@opening.test', {
    ...given,
    'First Name': 'Anil',
    'Last Name': 'Bose',
    Country: 'India',
    'Identity Document': 'PAN Card',
    'PAN issued in': 'India',
    'Kind of PAN file': 'Photo',
    'Aadhaar issued in': 'India',
    'Kind of Aadhaar file': 'Photo',
    'Are you a US citizen?': 'No',
    Citizenship: 'India',
    'Treaty Country': 'India',
  });
  await begin(app, applicant.email);
  await app.press('No');
  app.sandbox.line.break({ path: 'applications/answer', delay: 500 });
  await fillIn(applicant, resident);
  applicant.isUnderstood();
  expect(applicant.application.steps).toEqual([
    'submit',
    'background-check',
    'verify-documents',
    'custodian',
  ]);
});

test('a non-resident fills in every page', async ({ app }) => {
  const applicant = new Applicant(app, 'abroad@opening.test', {
    ...given,
    'First Name': 'Leela',
    'Last Name': 'Thomas',
    Email: 'abroad@opening.test',
    'Mobile Number': '9876543235',
    'Identity Document': 'Passport',
    'Do you claim the benefits of a tax treaty?': 'No',
  });
  await begin(app, applicant.email);
  await fillIn(applicant, nonResident);
  applicant.isUnderstood();
  expect(applicant.application.steps).toEqual(['submit']);
});
