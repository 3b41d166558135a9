/*
 * Describes the questions that residents and non-residents answer when they open an account, and
 * builds both forms as soon as the module loads. Small helpers preset type and rule, sections are
 * arrays made with them, and pages group the sections. The two forms share the personal,
 * background, treaty, nomination and declaration parts and differ in the documents they ask for. A
 * condition names a question further up by identifier and option, so sections and pages have to
 * keep their order; buildForm throws on import if the named option isn't found.
 */
import { legalText } from './agreements';
import { buildForm, type Described, type DescribedPage, type DescribedSection } from './formBuilder';

/**
 * Yes comes first and gets position 1. fillIn looks for the identifier 'no', so renaming that
 * would turn its denials into consent.
 */
const yesNo = [
  ['yes', 'Yes'],
  ['no', 'No'],
] as const;

/**
 * more is spread last here and in the helpers below, so a caller can replace a preset, the type
 * included.
 */
export const text = (is: string, label: string, more: Partial<Described> = {}): Described => ({
  is,
  label,
  type: 'Text',
  ...more,
});
export const radio = (is: string, label: string, more: Partial<Described> = {}): Described => ({
  is,
  label,
  type: 'Radio',
  rule: 'Integer',
  options: yesNo,
  ...more,
});
export const select = (
  is: string,
  label: string,
  options: Described['options'],
  more: Partial<Described> = {},
): Described => ({ is, label, type: 'Select', rule: 'Integer', options, ...more });
export const country = (is: string, label: string, more: Partial<Described> = {}): Described => ({
  is,
  label,
  type: 'Country',
  rule: 'Country',
  ...more,
});
export const file = (is: string, label: string, more: Partial<Described> = {}): Described => ({
  is,
  label,
  type: 'File',
  rule: 'DocumentImage',
  ...more,
});

const me = 'applicant.primary';

/**
 * buildForm copies what it needs into new objects, so both forms can use the same array and still
 * number its questions differently: First Name is 210003 in one and 209003 in the other.
 */
const aboutMe: Described[] = [
  text(`${me}.name.first`, 'First Name', { rule: 'Name0To30Chars' }),
  text(`${me}.name.middle`, 'Middle Name', { rule: 'Name0To30Chars', isOptional: true }),
  text(`${me}.name.last`, 'Last Name', { rule: 'Name0To30Chars' }),
  text(`${me}.father.name.first`, 'Father’s First Name', { rule: 'Name0To30Chars' }),
  text(`${me}.father.name.last`, 'Father’s Last Name', { rule: 'Name0To30Chars', isOptional: true }),
  radio(`${me}.gender`, 'Gender', {
    options: [
      ['primary-gender-male', 'Male'],
      ['primary-gender-female', 'Female'],
    ],
  }),
  { is: `${me}.dob`, label: 'Date of Birth', type: 'Date', rule: 'Dob18To100Years' },
];

const contact: Described[] = [
  { is: `${me}.email.personal`, label: 'Email', type: 'Email', rule: 'Email3To70Chars' },
  {
    is: `${me}.phone.mobile`,
    label: 'Mobile Number',
    type: 'Phone',
    rule: 'Phone',
    hint: 'With the code of the country, such as +91.',
  },
];

/**
 * Spread into the mailing questions below, which show when letters don't reach the home address.
 * The const assertion keeps the pair a tuple of two strings, which the type of when demands.
 */
const mailing = { when: [`${me}.address.mailing.same-as-home`, 'no'] } as const;
/**
 * The yes/no question on letters has to stay above the mailing questions. With 'yes' five of them
 * drop out; fillIn answers 'no' and therefore fills them.
 */
const address: Described[] = [
  country(`${me}.address.home.country`, 'Country', { hint: 'Where you live for most of the year.' }),
  text(`${me}.address.home.zip`, 'PIN Code', { rule: 'String0To10Chars' }),
  text(`${me}.address.home.region`, 'State'),
  text(`${me}.address.home.city`, 'City'),
  text(`${me}.address.home.line.1`, 'Address Line 1', { rule: 'AddressLineNoPoBox0To100Chars' }),
  text(`${me}.address.home.line.2`, 'Address Line 2', { rule: 'AddressLine0To100Chars', isOptional: true }),
  radio(`${me}.address.mailing.same-as-home`, 'Do letters reach you at this address?'),
  text(`${me}.address.mailing.line.1`, 'Mailing Address', { rule: 'AddressLine0To40Chars', ...mailing }),
  text(`${me}.address.mailing.city`, 'Mailing City', mailing),
  text(`${me}.address.mailing.region`, 'Mailing State', mailing),
  text(`${me}.address.mailing.zip`, 'Mailing PIN Code', { rule: 'String0To10Chars', ...mailing }),
  country(`${me}.address.mailing.country`, 'Mailing Country', mailing),
];

const amounts = [
  ['0-10000', 'Up to $10,000'],
  ['10001-50000', '$10,001 to $50,000'],
  ['50001-100000', '$50,001 to $100,000'],
  ['100001-500000', 'More than $100,000'],
] as const;

/**
 * 'What do you do?' has to follow the occupation and hangs on its option 'other'; renaming that
 * option in one place alone makes buildForm throw.
 */
const investments: Described[] = [
  select(
    'application.suitability.investment.objective',
    'Investment Objective',
    [
      ['capital_preservation', 'Capital preservation'],
      ['income', 'Income'],
      ['growth', 'Growth'],
      ['speculation', 'Speculation'],
    ],
    { hint: 'Select your investment goal, like growth, income, or preservation' },
  ),
  radio('application.suitability.investment.experience', 'Investment Experience', {
    isOptional: true,
    options: [
      ['none', 'None'],
      ['limited', 'Limited'],
      ['good', 'Good'],
      ['extensive', 'Extensive'],
    ],
  }),
  radio('application.suitability.risk-tolerance', 'Risk Tolerance', {
    options: [
      ['low', 'Low'],
      ['medium', 'Medium'],
      ['high', 'High'],
    ],
    hint: 'Select your risk level based on your willingness to accept potential losses for higher returns.',
  }),
  select('application.suitability.annual-income', 'Annual Income', amounts),
  {
    is: 'application.suitability.dependents',
    label: 'People you provide for',
    type: 'Number',
    rule: 'Integer1And15Digits',
    isOptional: true,
  },
  select(`${me}.employment.occupation`, 'Occupation', [
    ['private-sector', 'Private sector'],
    ['public-sector', 'Public sector'],
    ['self-employed', 'Self-employed'],
    ['student', 'Student'],
    ['other', 'Other'],
  ]),
  text(`${me}.employment.occupation.other`, 'What do you do?', {
    when: [`${me}.employment.occupation`, 'other'],
  }),
];

/**
 * The two arguments are words for the labels. home is shown text here, whereas the constant of the
 * same name further down is the start of an identifier.
 */
const personalInformation = (card: string, home: string): DescribedPage => [
  'Personal Information',
  [
    [`About You (Please add your info as per ${card})`, aboutMe],
    ['Contact', contact],
    [`Your Address (Please add your info as per ${home})`, address],
    ['Your Investments', investments],
  ],
];

/**
 * Three yes/no questions open one another: paidTax, then moreTaxes, then noNumber. Each of these
 * constants serves both the question and the conditions that name it, so the two can't drift
 * apart.
 */
const paidTax = `${me}.residency.jurisdiction.tax-purpose`;
const taxes = `${me}.fatca.residence.multiple-countries`;
const moreTaxes = `${me}.fatca.residence.has-multiple-countries`;
/**
 * Goes with the label 'Do you have a tax number there?', where 'yes' brings up the field for the
 * number. Read the label, not the identifier, before changing the condition.
 */
const noNumber = `${taxes}.2.tin.missing`;

/**
 * 'Yes' to tax abroad shows the first country and its number and asks for one more; 'yes' again
 * shows the second country and asks whether there is a number; a third 'yes' shows the last field.
 * A question links to its direct parent alone, not to those further up.
 */
const background: DescribedSection = [
  'Background',
  [
    radio(`${me}.politically-exposed`, 'Are you a politically exposed person?', {
      hint: 'Somebody with a high public office, or a close relative or partner of one.',
    }),
    radio(`${me}.past-actions.exists`, 'Has a regulator acted against you in the last three years?'),
    {
      is: `${me}.past-actions.details`,
      label: 'What was it about?',
      type: 'Textarea',
      when: [`${me}.past-actions.exists`, 'yes'],
    },
    country(`${me}.birth-country.country`, 'Country of Birth'),
    {
      is: `${me}.birth-country.region`,
      label: 'State of Birth',
      type: 'State',
      rule: 'State',
      isOptional: true,
    },
    text(`${me}.birth-country.city`, 'City of Birth'),
    radio(paidTax, 'Do you pay tax in another country than India?'),
    country(`${taxes}.1.country`, 'Which country?', { when: [paidTax, 'yes'] }),
    text(`${taxes}.1.tin`, 'Tax number there', { when: [paidTax, 'yes'] }),
    radio(moreTaxes, 'In one more country?', { when: [paidTax, 'yes'] }),
    country(`${taxes}.2.country`, 'Which other country?', { when: [moreTaxes, 'yes'] }),
    radio(noNumber, 'Do you have a tax number there?', { when: [moreTaxes, 'yes'] }),
    text(`${taxes}.2.tin`, 'Your tax number there', { when: [noNumber, 'yes'] }),
  ],
];

const isAmerican = `${me}.citizenship.country.us`;
const specialRate = `${me}.w8.special-rate.applicable`;

/**
 * Follows the documents section in both forms. The national number here has the same identifier as
 * one in the resident documents, so a later condition on that name would find this one, as it is
 * nearer.
 */
const treaty: DescribedSection = [
  'Claim of Tax Treaty',
  [
    radio(isAmerican, 'Are you a US citizen?'),
    country(`${me}.citizenship.country`, 'Citizenship', { when: [isAmerican, 'no'] }),
    text(`${me}.document.id.national.number`, 'National ID Number', {
      hint: 'If Indian citizen, Please provide PAN',
      when: [isAmerican, 'no'],
    }),
    {
      is: `${me}.document.id.ssn`,
      label: 'Social Security Number',
      type: 'Ssn',
      rule: 'Ssn',
      when: [isAmerican, 'yes'],
    },
    radio(`${me}.w8.treaty.opt-in`, 'Do you claim the benefits of a tax treaty?', { isOptional: true }),
    country(`${me}.w8.treaty-country`, 'Treaty Country', { rule: 'TreatyCountry' }),
    radio(`${me}.w8.ftin.not-required`, 'Is no tax number required of you?'),
    radio(specialRate, 'Does a special rate apply?'),
    text(`${me}.w8.special-rate.paragraph`, 'Treaty paragraph under which benefits are claimed', {
      when: [specialRate, 'yes'],
    }),
    {
      is: `${me}.w8.special-rate.rate`,
      label: 'Rate in percent',
      type: 'Number',
      rule: 'Number0To99Value',
      when: [specialRate, 'yes'],
    },
  ],
];

const id = `${me}.document.id`;
const home = `${me}.document.address`;
const scans = [
  ['image', 'Photo'],
  ['xml', 'XML'],
] as const;
const upload = 'Upload only original scanned or digital documents, photocopies will get rejected';

/**
 * With 'image' as the kind of PAN file, the picture is required and the XML field stays hidden;
 * with 'xml' the picture drops out and the XML field appears, but is optional. Aadhaar works
 * alike, with a back page that stays optional. The kind has to stand above its uploads.
 */
const residentDocuments: DescribedSection = [
  `KYC Verification (${upload})`,
  [
    select(`${id}.type`, 'Identity Document', [
      ['pancard', 'PAN Card'],
      ['xml', 'XML'],
    ]),
    text(`${id}.number`, 'PAN Number', { rule: 'String0To10Chars' }),
    text(`${id}.national.number`, 'National ID Number'),
    country(`${id}.country`, 'PAN issued in'),
    select(`${id}.photo-id.front.file-type`, 'Kind of PAN file', scans),
    file(`${id}.photo-id.front.image`, 'Upload PAN Card', {
      document: 'PhotoIdFront',
      when: [`${id}.photo-id.front.file-type`, 'image'],
    }),
    file(`${id}.photo-id.xml`, 'PAN as XML', {
      rule: 'String',
      isOptional: true,
      when: [`${id}.photo-id.front.file-type`, 'xml'],
    }),
    text(`${id}.aadhar.number`, 'Aadhaar Number'),
    country(`${home}.country`, 'Aadhaar issued in'),
    select(`${home}.front.file-type`, 'Kind of Aadhaar file', scans),
    file(`${home}.front.image`, 'Upload Front of Aadhaar', {
      document: 'ProofOfAddress',
      when: [`${home}.front.file-type`, 'image'],
    }),
    file(`${home}.back.image`, 'Upload Back of Aadhaar', {
      document: 'ProofOfAddress',
      isOptional: true,
      when: [`${home}.front.file-type`, 'image'],
    }),
    file(`${home}.xml`, 'Aadhaar as XML', {
      rule: 'String',
      isOptional: true,
      when: [`${home}.front.file-type`, 'xml'],
    }),
    file(`${me}.document.other-1.pdf`, 'PAN as PDF', { rule: 'DocumentPdf', isOptional: true }),
    file(`${me}.document.other-2.pdf`, 'Aadhaar as PDF', { rule: 'DocumentPdf', isOptional: true }),
    text('application.import.account-number', 'Account at another broker', { isOptional: true }),
    file(`${me}.document.self-portrait.image`, 'A Photo of You', {
      rule: 'String',
      document: 'SelfPortrait',
    }),
  ],
];

/**
 * Used with two different parents below: the pair is resolved where it stands, against the nearest
 * question above called so.
 */
const isPassport = [`${id}.type`, 'PASSPORT'] as const;
/**
 * Two questions share the identifier of the document type, so place decides. 'PASSPORT' for the
 * passport's number and picture means the first; for the page with the address it means the
 * second. 'driving-license' exists in the first alone and 'utility-bill' in the second alone:
 * moving the license fields below the proof of address would make buildForm throw.
 */
const nonResidentDocuments: DescribedSection = [
  `KYC Verification (${upload})`,
  [
    select(`${id}.type`, 'Identity Document', [
      ['PASSPORT', 'Passport'],
      ['driving-license', 'Driving License'],
    ]),
    text(`${id}.number`, 'Passport Number', { rule: 'Name0To20Chars', when: isPassport }),
    file(`${id}.photo-id.front.image`, 'Upload Passport', { document: 'PhotoIdFront', when: isPassport }),
    text(`${id}.license.number`, 'License Number', { when: [`${id}.type`, 'driving-license'] }),
    file(`${id}.license.image`, 'Upload License', {
      document: 'PhotoIdFront',
      when: [`${id}.type`, 'driving-license'],
    }),
    select(`${id}.type`, 'Proof of Address', [
      ['PASSPORT', 'Passport'],
      ['utility-bill', 'Utility Bill'],
    ]),
    file(`${home}.back.image`, 'Upload Page with Your Address', {
      document: 'ProofOfAddress',
      when: isPassport,
    }),
    file(`${home}.bill.pdf`, 'Upload Utility Bill', {
      rule: 'DocumentPdf',
      document: 'ProofOfAddress',
      when: [`${id}.type`, 'utility-bill'],
    }),
  ],
];

/**
 * The sample form imports the nominees but has its own opt-in question, so a change of this prefix
 * has to be made there as well.
 */
const nomination = 'application.tod';
/**
 * Example for number 2: relationship, is-minor and dob carry beneficiary.2, while name and share
 * carry beneficiary.1. The birth date hangs on the is-minor question of its own number and not on
 * the condition handed in.
 */
const heir = `${nomination}.beneficiary`;

/** Name and share of every nominee are called as those of the first. */
const nominee = (number: 1 | 2 | 3, when: NonNullable<Described['when']>): Described[] => [
  text(`${heir}.1.name.legal`, `Name of Nominee ${number}`, { rule: 'Name0To30Chars', when }),
  select(
    `${heir}.${number}.relationship`,
    `Relationship of Nominee ${number}`,
    [
      ['spouse', 'Spouse'],
      ['child', 'Child'],
      ['parent', 'Parent'],
      ['other', 'Other'],
    ],
    { when },
  ),
  {
    is: `${heir}.1.share-percent`,
    label: `Share of Nominee ${number} (%)`,
    type: 'Number',
    rule: 'Integer0To100Value',
    when,
  },
  radio(`${heir}.${number}.is-minor`, `Is Nominee ${number} younger than 18?`, { when }),
  {
    is: `${heir}.${number}.dob`,
    label: `Birth Date of Nominee ${number}`,
    type: 'Date',
    rule: 'Dob0To18Years',
    when: [`${heir}.${number}.is-minor`, 'yes'],
  },
];

/** Up to three nominees, each let in by an answer above. */
export const nominees: readonly Described[] = [
  ...nominee(1, [`${nomination}.opt-in`, 'nominate']),
  radio(`${heir}.2.add`, 'Add a second nominee?', { when: [`${nomination}.opt-in`, 'nominate'] }),
  ...nominee(2, [`${heir}.2.add`, 'yes']),
  radio(`${heir}.3.add`, 'Add a third nominee?', { when: [`${heir}.2.add`, 'yes'] }),
  ...nominee(3, [`${heir}.3.add`, 'yes']),
];

/**
 * The opt-in precedes the spread nominees, because the first of them already depends on
 * 'nominate'. Its options hold no 'no', so fillIn takes the first and names one nominee, then
 * declines the second.
 */
const nominations: DescribedPage = [
  'Nomination Details',
  [
    [
      'Nominees',
      [
        radio(`${nomination}.opt-in`, 'Who receives your account after your death?', {
          options: [
            ['nominate', 'Name somebody'],
            ['do-not-nominate', 'Name nobody'],
          ],
        }),
        ...nominees,
      ],
    ],
  ],
];

/**
 * The label is a short title here, and the text goes into the hint. when may be undefined:
 * buildQuestion tests it for truth and then makes no link.
 */
const agreement = (is: string, label: string, length: number, when?: Described['when']): Described => ({
  is,
  label,
  type: 'Agreement',
  rule: 'Integer',
  options: [['agree', 'I agree']],
  hint: legalText(label, length),
  when,
});

/**
 * Comes after the nominations, as the last agreement depends on the opt-in of that page; links
 * reach across the pages of one form.
 */
const declaration: DescribedPage = [
  'Agreement & Declaration',
  [
    [
      'Signature',
      [
        file(`${me}.document.ria-agreement.signature.image`, 'Advisory Agreement', {
          document: 'DigitalSignature',
          hint: '<p>I ask the firm for advice and accept its terms.</p>',
        }),
        file(`${me}.document.signature.image`, 'Signature', { document: 'DigitalSignature' }),
      ],
    ],
    [
      'Contract Notes',
      [
        {
          is: 'application.edocs.contract-notes.paper',
          label: 'I also want them on paper',
          type: 'CheckBox',
          isOptional: true,
        },
      ],
    ],
    [
      'Agreements',
      [
        agreement(`${me}.fatca.explainer`, 'FATCA CRS', 900),
        agreement(`${me}.w8.certification`, 'W8 Ben', 2_500),
        agreement('application.legalese.received-agreements', 'ZARAVIV Customer Account Agreement', 30_000),
        agreement('application.legalese.risk-disclosure', 'Risk Disclosure Document', 12_000),
        agreement(
          'application.legalese.disclosure.other-policies-and-procedures',
          'Policies & Procedures',
          30_000,
        ),
        agreement('application.legalese.tod', 'Nomination Agreement', 400, [
          `${nomination}.opt-in`,
          'nominate',
        ]),
      ],
    ],
  ],
];

/**
 * Numbers start at 210001. Adding a question to the documents shifts the numbers of what comes
 * after it in this form, but leaves the other form as it is.
 */
export const residentForm = buildForm(210, 27, [
  personalInformation('PAN card', 'Aadhaar card'),
  ['Background Details', [residentDocuments, background, treaty]],
  nominations,
  declaration,
]);

export const nonResidentForm = buildForm(209, 31, [
  personalInformation('passport', 'your proof of address'),
  ['Background Details', [nonResidentDocuments, background, treaty]],
  nominations,
  declaration,
]);
