/*
 * Builds one broad example form and exports it in the shape of a service answer. It borrows the
 * field helpers and the nominees from forms.ts, but has its own sections and its own way to word
 * agreements. The sections are gathered into three pages, which buildForm numbers and links once,
 * on import. Conditions reach across sections and pages: the nominees and two agreements on later
 * pages depend on answers given on the first, so the order in the page list matters.
 */
import { clausesOf } from './agreements';
import { buildForm, type Described, type DescribedPage, type DescribedSection } from './formBuilder';
import { country, file, nominees, radio, select, text } from './forms';

// A form with everything that a form can hold, agreements as labels among it. No branch offers it.

type More = Partial<Described>;

const me = 'applicant.primary';
const home = `${me}.address.home`;
const post = `${me}.address.mailing`;
const proof = `${me}.document.id`;
const suits = 'application.suitability';
const taxes = `${me}.fatca.residence`;
const w8 = `${me}.w8`;
const legal = 'application.legalese';

const name = (is: string, label: string, more: More = {}) => text(is, label, { rule: 'Name', ...more });
const line = (is: string, label: string, more: More) =>
  text(is, label, { rule: 'AddressLine0To100Chars', ...more });

/**
 * Page and first question have fixed ids, so the counter starts with this section: it is 200001,
 * the option 'managed' 200002 and First Name 200003, while the question itself is 200900. Were its
 * id left to the counter, the numbers after it would move up by one. 200900 stays free as long as
 * the counter hands out fewer than 900 numbers.
 */
const customer: DescribedSection = [
  'Customer Details',
  [
    radio('application.trading-authorization', 'What kind of account do you open?', {
      // It was added when the others were there.
      id: 200_900,
      options: [['managed', 'A managed account']],
    }),
    name(`${me}.name.first`, 'First Name', { key: 9 }),
    name(`${me}.name.middle`, 'Middle Name', { key: 424, isOptional: true }),
    name(`${me}.name.last`, 'Last Name', { key: 10 }),
    name(`${me}.father.name.first`, 'Father’s First Name'),
    name(`${me}.father.name.middle`, 'Father’s Middle Name', { isOptional: true }),
    name(`${me}.father.name.last`, 'Father’s Last Name'),
    radio(`${me}.gender`, 'Gender', {
      isOptional: true,
      options: [
        ['primary-gender-male', 'Male'],
        ['primary-gender-female', 'Female'],
      ],
    }),
    {
      is: `${me}.dob`,
      label: 'Date of Birth',
      type: 'Date',
      rule: 'Dob18To100Years',
      key: 233,
      isEncrypted: true,
    },
    text(`${proof}.national.number`, 'PAN Number', { key: 180, isEncrypted: true }),
    text(`${proof}.aadhar.number`, 'Aadhaar Number', { key: 473, isEncrypted: true }),
    { is: `${me}.email.personal`, label: 'Email', type: 'Email', rule: 'Email', key: 23 },
    text(`${me}.phone.mobile`, 'Mobile Number', {
      rule: 'Phone',
      key: 420,
      hint: 'With the code of the country, such as +91.',
    }),
    country(`${home}.country`, 'Country', { hint: 'Where you live for most of the year.' }),
    line(`${home}.line.1`, 'Address Line 1', { key: 16 }),
    line(`${home}.line.2`, 'Address Line 2', { key: 17, isOptional: true }),
    text(`${home}.city`, 'City', { key: 19 }),
    text(`${home}.region`, 'State', { key: 419 }),
    text(`${home}.zip`, 'PIN Code', { key: 22 }),
    radio(`${post}.same-as-home`, 'Do letters reach you at this address?'),
  ],
];

/**
 * The parent is the last question of the customer section. Links ignore section borders, so this
 * works as long as the mailing section comes later.
 */
const elsewhere = { when: [`${post}.same-as-home`, 'no'] } as const;
const mailing: DescribedSection = [
  'Mailing Address',
  [
    country(`${post}.country`, 'Country', elsewhere),
    text(`${post}.line.1`, 'Address Line 1', elsewhere),
    text(`${post}.line.2`, 'Address Line 2', { ...elsewhere, isOptional: true }),
    text(`${post}.city`, 'City', elsewhere),
    text(`${post}.region`, 'State', elsewhere),
    text(`${post}.zip`, 'PIN Code', elsewhere),
  ],
];

const profile: DescribedSection = [
  'Investment Profile',
  [
    radio(`${suits}.investment.objective`, 'Investment Objective', {
      key: 43,
      options: [
        ['capital_preservation', 'Capital preservation'],
        ['income', 'Income'],
        ['growth', 'Growth'],
        ['speculation', 'Speculation'],
      ],
    }),
    radio(`${suits}.investment.experience`, 'Investment Experience', {
      key: 44,
      isOptional: true,
      options: [
        ['none', 'None'],
        ['limited', 'Limited'],
        ['good', 'Good'],
        ['extensive', 'Extensive'],
      ],
    }),
    radio(`${suits}.risk-tolerance`, 'Risk Tolerance', {
      key: 48,
      options: [
        ['low', 'Low'],
        ['medium', 'Medium'],
        ['high', 'High'],
      ],
    }),
  ],
];

/**
 * Kept apart from the top range so that net worth can put one more between them. There the
 * positions run from 1 to 4, then 5 for the inserted range and 6 for the top; for annual income
 * the top is 5.
 */
const upTo500000 = [
  ['0-10000', 'Up to $10,000'],
  ['10001-50000', '$10,001 to $50,000'],
  ['50001-100000', '$50,001 to $100,000'],
  ['100001-500000', '$100,001 to $500,000'],
] as const;
const millions = ['1000001-9999999', 'More than $1,000,000'] as const;

const isAmerican = `${me}.citizenship.country.us`;
/**
 * Has to come before the tax sections, which look up the question on US citizenship. The free text
 * after the occupation hangs on 'other', the last of thirteen options, so that identifier and the
 * condition must change together.
 */
const details: DescribedSection = [
  'Other Details',
  [
    radio(`${suits}.annual-income`, 'Annual Income', { key: 45, options: [...upTo500000, millions] }),
    radio(`${suits}.net-worth.total`, 'Net Worth', {
      key: 47,
      options: [...upTo500000, ['500001-1000000', '$500,001 to $1,000,000'], millions],
      hint: 'As it was at some time within the last twelve months.',
    }),
    select(`${me}.employment.occupation`, 'Occupation', [
      ['private-sector', 'Private sector'],
      ['public-sector', 'Public sector'],
      ['government', 'Government'],
      ['housewife', 'Household'],
      ['student', 'Student'],
      ['self-employed', 'Self-employed'],
      ['business', 'Business'],
      ['professional', 'Professional'],
      ['reired', 'Retired'],
      ['farmer', 'Farmer'],
      ['defense', 'Defense'],
      ['agriculturist', 'Agriculturist'],
      ['other', 'Other'],
    ]),
    text(`${me}.employment.occupation.other`, 'What do you do?', {
      when: [`${me}.employment.occupation`, 'other'],
    }),
    radio(`${me}.politically-exposed`, 'Are you a politically exposed person?', {
      options: [
        ['pep', 'I am'],
        ['rca', 'A relative or partner is'],
        ['not-pep', 'I am not'],
      ],
    }),
    radio(`${me}.residency.status`, 'Tax Residency', {
      options: [
        ['resident', 'Resident'],
        ['non-resident-indian', 'Non-resident Indian'],
        ['indian-origin', 'Person of Indian origin'],
        ['foreign-national', 'Foreign national'],
        ['overseas-citizen-of-india', 'Overseas citizen of India'],
      ],
    }),
    radio(`${me}.residency.jurisdiction.tax-purpose`, 'Do you pay tax in another country than India?'),
    country(`${me}.birth-country.country`, 'Country of Birth', { key: 179 }),
    text(`${me}.birth-country.city`, 'City of Birth'),
    radio(isAmerican, 'Are you a US citizen?'),
    country(`${me}.citizenship.country`, 'Citizenship', { when: [isAmerican, 'no'] }),
  ],
];

/**
 * The field stays optional even when 'yes' brings it up; the form in forms.ts insists on it there.
 * Its label holds a line break, so whoever shows it has to expect more than one line.
 */
const past: DescribedSection = [
  'Past Actions',
  [
    radio(`${me}.past-actions.exists`, 'Has a regulator acted against you in the last three years?'),
    {
      is: `${me}.past-actions.details`,
      label:
        'Please tell us what it was about: who acted against you, when, for what reason, and how it ended.\nIf it hasn’t ended yet, say how it stands. Name every case, also those against a company in which you had a say, and those that ended without a fine.',
      type: 'Textarea',
      isOptional: true,
      when: [`${me}.past-actions.exists`, 'yes'],
    },
  ],
];

const notes = 'application.edocs.contract-notes';
/**
 * The question on nomination has its followers on later pages: the nominees on the second and the
 * nomination agreement on the third. Its identifier and the option 'nominate' are spelled out in
 * forms.ts too, and the nominees are linked by them.
 */
const additional: DescribedSection = [
  'Additional Details',
  [
    radio(`${notes}.opt-in`, 'How do you receive contract notes?', {
      options: [['electronic', 'By email']],
    }),
    text(`${notes}.email`, 'Email for Contract Notes', {
      rule: 'Email',
      when: [`${notes}.opt-in`, 'electronic'],
    }),
    radio('application.tod.opt-in', 'Who receives your account after your death?', {
      options: [
        ['nominate', 'I nominate somebody'],
        ['do-not-nominate', 'I nominate nobody'],
      ],
    }),
  ],
];

/** Its label is the whole text. */
const agreement = (
  is: string,
  title: string,
  length: number,
  option: readonly [string, string] = ['agree', 'I have read this text and agree to it.'],
  more: More = {},
): Described => ({
  is,
  label: clausesOf(title, length).join('\n'),
  type: 'Agreement',
  rule: 'Integer',
  options: [option],
  ...more,
});

/**
 * Takes the place of the default option, whose identifier is 'agree'. Where the default is wanted
 * but more follows, callers pass undefined, which makes JavaScript use the default value.
 */
const understand = ['understand', 'I have read this text and understand it.'] as const;
/**
 * Goes in as more by itself, or is spread where a condition is needed as well. agreement sets no
 * hint of its own, so nothing is overwritten.
 */
const toTheEnd = { hint: 'Please scroll to the end of the text before you agree.' };

const abroad = [`${taxes}.has-multiple-countries`, 'yes'] as const;
/**
 * The four fields on the rate share it. The question must stay first in its section, since the
 * pair is looked up among what is already built.
 */
const special = [`${w8}.special-rate.applicable`, 'yes'] as const;

/**
 * Follows the details on the first page, from which the certification takes its condition. Mind
 * the double negative of the treaty part: 'no' to 'Is no tax number required of you?' means that
 * one is required, so 'no' brings up the field for it. The signature of the certification has
 * staysHere, which becomes a dont_send_doc_to_custodian of 1.
 */
const taxSections: readonly DescribedSection[] = [
  [
    'FATCA and CRS Declaration',
    [
      agreement(`${me}.fatca.explainer`, 'FATCA/CRS', 900, understand, {
        hint: 'Explanation of the FATCA and CRS declaration',
      }),
      radio(`${taxes}.country.in`, 'Are you resident in India for tax purposes?'),
      radio(`${taxes}.has-multiple-countries`, 'Are you resident in another country too?'),
    ],
  ],
  [
    'Further Tax Residence',
    [
      country(`${taxes}.multiple-countries.1.country`, 'Which country?', { when: abroad }),
      text(`${taxes}.multiple-countries.1.tin`, 'Tax number there', { when: abroad }),
      country(`${taxes}.multiple-countries.1.tin.country`, 'Number issued in', { when: abroad }),
    ],
  ],
  [
    'Claim of Tax Treaty',
    [
      country(`${w8}.treaty-country`, 'Treaty Country', { rule: 'TreatyCountry' }),
      radio(`${w8}.ftin.not-required`, 'Is no tax number required of you?'),
      text(`${w8}.ftin`, 'Foreign Tax Number', { when: [`${w8}.ftin.not-required`, 'no'] }),
    ],
  ],
  [
    'Special Rate',
    [
      radio(`${w8}.special-rate.applicable`, 'Does a special rate apply?'),
      text(`${w8}.special-rate.paragraph`, 'Treaty paragraph under which benefits are claimed', {
        when: special,
      }),
      {
        is: `${w8}.special-rate.rate`,
        label: 'Rate in percent',
        type: 'Number',
        rule: 'Number0To99Value',
        when: special,
      },
      text(`${w8}.special-rate.income-type`, 'Kind of income', { when: special }),
      text(`${w8}.special-rate.explanation`, 'Why does it apply?', { when: special }),
    ],
  ],
  [
    'Account Transfer',
    [
      radio('application.account-transfer.opt-in', 'May securities be moved here from another account?', {
        options: [['agree', 'I agree']],
      }),
    ],
  ],
  [
    'Substitute W-8BEN Certification',
    [
      agreement(`${w8}.certification`, 'W-8BEN', 2_500, undefined, {
        hint: 'What you certify here is passed on to the tax authorities of the United States.',
        when: [isAmerican, 'no'],
      }),
      file(`${w8}.signature`, 'Signature of the Certification', {
        document: 'DigitalSignature',
        staysHere: true,
        when: [isAmerican, 'no'],
      }),
    ],
  ],
];

/**
 * Three of the four uploads stay here and get a dont_send_doc_to_custodian of 1; the photo of the
 * person gets 0. Type, country and number carry keys for the custodian. The file called
 * social-security-card is the PAN card here, as its label says.
 */
const documents: DescribedSection = [
  'Identity Documents',
  [
    select(
      `${proof}.type`,
      'Identity Document',
      [
        ['passport', 'Passport'],
        ['driving-license', 'Driving license'],
        ['aadhaar', 'Aadhaar'],
        ['voter-id-indian', 'Voter ID'],
      ],
      { key: 481 },
    ),
    file(`${proof}.photo-id.front.image`, 'Front of the Document', {
      document: 'PhotoIdFront',
      staysHere: true,
    }),
    file(`${proof}.photo-id.back.image`, 'Back of the Document', {
      document: 'PhotoIdBack',
      isOptional: true,
      staysHere: true,
    }),
    country(`${me}.document.country`, 'Issued in', { key: 519 }),
    text(`${proof}.number`, 'Number of the Document', { key: 482, isEncrypted: true }),
    file(`${proof}.social-security-card.image`, 'PAN Card', { document: 'General', staysHere: true }),
    file(`${me}.document.self-portrait.image`, 'A Photo of You', { document: 'SelfPortrait' }),
  ],
];

/**
 * Two agreements look back to the first page: the nomination text needs 'nominate' there, the
 * advisory text needs 'managed'. As 'managed' is the sole option of its question, choosing it is
 * what brings the advisory text up. The authorization of trading may be left out, the one of
 * custody may not. The numbers are handed to clausesOf with the title, and the clauses are joined
 * by line breaks into the label.
 */
const disclosures: DescribedSection = [
  'Disclosures',
  [
    agreement(`${legal}.received-agreements`, 'Customer Account Agreement', 20_000, undefined, toTheEnd),
    agreement(`${legal}.tod`, 'Nomination', 200, undefined, { when: ['application.tod.opt-in', 'nominate'] }),
    agreement(`${legal}.rights-and-obligations-of-brokers`, 'Rights and Obligations', 9_000),
    agreement(`${legal}.risk-disclosure`, 'Risk Disclosure', 12_000, undefined, toTheEnd),
    agreement(
      `${legal}.disclosure.guidance-note.global-exchanges`,
      'Guidance Note',
      6_000,
      understand,
      toTheEnd,
    ),
    agreement(`${legal}.disclosure.other-policies-and-procedures`, 'Policies and Procedures', 30_000),
    agreement(`${legal}.disclosure.list-of-documents`, 'List of Documents', 1_000, undefined, {
      hint: 'Annexure A: the documents that you have received',
    }),
    agreement(
      `${legal}.voluntary-authorization.custody`,
      'Authorization of Custody',
      1_500,
      ['monthly-statements', 'I want a statement every month.'],
      { hint: 'Voluntary letter of authorization for custody' },
    ),
    agreement(
      `${legal}.voluntary-authorization.trading`,
      'Authorization of Trading',
      1_500,
      ['authorize', 'I authorize the firm to trade for me.'],
      { hint: 'Voluntary letter of authorization for trading', isOptional: true },
    ),
    agreement(`${legal}.declaration-of-understanding`, 'Declaration', 2_000, undefined, toTheEnd),
    agreement(
      `${legal}.ria.agreement`,
      'Advisory Agreement',
      8_000,
      ['placeholder.agrement-option-1', 'I want the firm to manage my account.'],
      { ...toTheEnd, when: ['application.trading-authorization', 'managed'] },
    ),
  ],
];

/**
 * The third member of a page is its id; given here, it costs the counter nothing, so 610 to 612
 * stay put when questions are added. Neither the nominees nor the disclosures can move before the
 * first page, because their conditions would find no parent and buildForm would throw.
 */
const pages: readonly DescribedPage[] = [
  [
    'Trading Account Information',
    [customer, mailing, profile, details, past, additional, ...taxSections],
    610,
  ],
  ['Nomination', [['Nominees', nominees]], 611],
  [
    'Documents and Signature',
    [
      documents,
      disclosures,
      [
        'Signature',
        [file(`${me}.document.signature.image`, 'Upload Signature', { document: 'DigitalSignature' })],
      ],
    ],
    612,
  ],
];

/**
 * Takes the flat question list off and leaves id, version and pages. The list repeats objects that
 * the pages already hold, so sending it would double them. The freeze below covers the outer
 * object alone; form is still one mutable object shared by those who import it.
 */
const { questions, ...form } = buildForm(200, 27, pages);

/** What the service would answer to a request for the form. */
export const SampleFormData = Object.freeze({ status: true, form });
