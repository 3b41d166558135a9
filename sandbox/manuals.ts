/*
 * Turns a file name into a PDF. A name found in the table gives the four-part funding manual with
 * that bank's name filled in; any other name gives a single heading made from the name itself, so
 * "fee_schedule.pdf" reads "fee schedule".
 */
import { makePdf } from './pdf';

/**
 * The keys have to match the requested file name exactly, including case and ending. The values
 * appear in the middle of a heading, which is why the general entry reads "your bank".
 */
const banks: Readonly<Record<string, string>> = {
  'hdfc-manual.pdf': 'HDFC Bank',
  'icici-manual.pdf': 'ICICI Bank',
  'kotak-manual.pdf': 'Kotak Mahindra Bank',
  'bank-manual.pdf': 'your bank',
};

/**
 * Each inner list is a heading followed by its lines, and an empty string stands for a blank line.
 * Lines are broken by hand here, so a longer text should be split the same way.
 */
const steps = (bank: string): [heading: string, ...lines: string[]][] => [
  [
    `Sending money from ${bank}`,
    'With these steps you send rupees from your bank account to your brokerage account,',
    'where they arrive as US dollars.',
    '',
    'You need:',
    '-  your PAN and the login of your net banking',
    '-  the account number that you see in the app',
    '-  about ten minutes',
  ],
  [
    '1. Add the beneficiary',
    'Log in and open "Transfer money abroad".',
    'Choose "Add beneficiary" and enter:',
    '',
    'Beneficiary:  Lumeno Clearing LLC',
    'Account:  4000 1234 5678',
    'SWIFT code:  LUMNUS33',
    'Country:  United States',
    '',
    'A new beneficiary can be used after 30 minutes.',
  ],
  [
    '2. Make the transfer',
    'Choose the new beneficiary and enter the amount in US dollars.',
    'Purpose code:  S0001, investment in equity abroad',
    'Remarks:  your brokerage account number',
    '',
    'Without the account number the money can not be assigned to you.',
  ],
  [
    '3. Declare the funds',
    'Under the Liberalised Remittance Scheme you may send up to USD 250,000 a year.',
    'Confirm that the money is your own, and sign Form A2 online.',
  ],
  [
    '4. Wait for the money',
    'It takes one to three working days. You see it under "Funding History".',
    '',
    'If it has not arrived after five working days, write to help@lumeno.test',
    'and attach the receipt of your bank.',
  ],
];

/** A document of the operator's: the funding manual of a bank, or one page with its name. */
export const documentOf = (file: string) =>
  makePdf(banks[file] ? steps(banks[file]) : [[file.replace('.pdf', '').replaceAll('_', ' ')]]);
