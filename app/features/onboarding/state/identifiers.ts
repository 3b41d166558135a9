/**
 * The system identifiers of the questions and options that the app treats in a way of its own, as the account-opening
 * service writes them. The same key may name another question in another table.
 */

/** Questions that the app checks before a page is saved. */
export const FieldIdentifiers = Object.freeze({
  /** Of every nominee: they are told apart by the question that they depend on. */
  SHARE_PERCENT: 'application.tod.beneficiary.1.share-percent',
  CLAIM_TREATY_COUNTRY: 'applicant.primary.w8.treaty-country',
  CITIZENSHIP_COUNTRY: 'applicant.primary.citizenship.country',
  PIN_CODE: 'applicant.primary.address.home.zip',
  MAILING_PIN_CODE: 'applicant.primary.address.mailing.zip',
  MAILING_ADDRESS_SAME_AS_HOME: 'applicant.primary.address.mailing.same-as-home',
} as const);

/** Documents that prove who the person is. */
export const DOCUMENT_CHECK_IDS = Object.freeze({
  PAN_IMAGE: 'applicant.primary.document.id.photo-id.front.image',
  PAN_XML: 'applicant.primary.document.id.photo-id.xml',
  AADHAR_FRONT_IMAGE: 'applicant.primary.document.address.front.image',
  AADHAR_BACK_IMAGE: 'applicant.primary.document.address.back.image',
  AADHAR_XML: 'applicant.primary.document.address.xml',
} as const);

export const FORM_BY_DEFAULT_SELECTED_IDS = Object.freeze({
  POLITICALLY_EXPOSED_PERSON: 'applicant.primary.politically-exposed',
  PAST_ACTIONS: 'applicant.primary.past-actions.exists',
  PAY_TAX_OTHER_THAN_INDIA: 'applicant.primary.residency.jurisdiction.tax-purpose',
  FIRST_NAME: 'applicant.primary.name.first',
  LAST_NAME: 'applicant.primary.name.last',
  PHONE: 'applicant.primary.phone.mobile',
  EMAIL: 'applicant.primary.email.personal',
} as const);

/** Options that are chosen by default. */
export const FORM_BY_DEFAULT_SELECTED_VALUES_IDS = Object.freeze({
  NO: 'no',
  YES: 'yes',
  IMAGE: 'image',
  PANCARD: 'pancard',
  PASSPORT: 'PASSPORT',
} as const);

const { NO, YES, IMAGE, PANCARD, PASSPORT } = FORM_BY_DEFAULT_SELECTED_VALUES_IDS;
const INDIA = 'IND';

/** Questions to hide where the documents answer them. */
export const DIGILOCKER_HIDDEN_FIELDS_IDS = Object.freeze({
  PAN_CARD: 'applicant.primary.document.id.type',
  PAN_NUMBER: 'applicant.primary.document.id.national.number',
  PAN_ISSUE_COUNTRY: 'applicant.primary.document.id.country',
  PAN_FILE_TYPE: 'applicant.primary.document.id.photo-id.front.file-type',
  PAN_FILE: 'applicant.primary.document.id.photo-id.front.image',
  AADHAR_FILE_TYPE: 'applicant.primary.document.address.front.file-type',
  AADHAR_FILE: 'applicant.primary.document.address.front.image',
  PAN_XML: 'applicant.primary.document.id.photo-id.xml',
  AADHAR_XML: 'applicant.primary.document.address.xml',
  AADHAR_ISSUE_COUNTRY: 'applicant.primary.document.address.country',
  PAN_PDF: 'applicant.primary.document.other-1.pdf',
  AADHAR_PDF: 'applicant.primary.document.other-2.pdf',
  ACCOUNT_NO_FIELD: 'application.import.account-number',
} as const);

/** Questions to hide where the person fills everything in. */
export const DEFAULT_HIDDEN_FIELDS_IDS = Object.freeze({
  PAN_PDF: 'applicant.primary.document.other-1.pdf',
  AADHAR_PDF: 'applicant.primary.document.other-2.pdf',
  CLAIM_TREATY_OPTION: 'applicant.primary.w8.treaty.opt-in',
  ACCOUNT_NO_FIELD: 'application.import.account-number',
  PAN_NUMBER: 'applicant.primary.document.id.national.number',
  PAN_ISSUE_COUNTRY: 'applicant.primary.document.id.country',
  AADHAR_ISSUE_COUNTRY: 'applicant.primary.document.address.country',
} as const);

/** What the documents answer: questions, and the two options of the one about gender. */
export const DIGILOCKER_PREFILLED_IDS = Object.freeze({
  FIRST_NAME: 'applicant.primary.name.first',
  MIDDLE_NAME: 'applicant.primary.name.middle',
  LAST_NAME: 'applicant.primary.name.last',
  FATHER_FIRST_NAME: 'applicant.primary.father.name.first',
  FATHER_LAST_NAME: 'applicant.primary.father.name.last',
  GENDER: 'applicant.primary.gender',
  DOB: 'applicant.primary.dob',
  CITIZENSHIP_COUNTRY: 'applicant.primary.citizenship.country',
  HOME_ZIP: 'applicant.primary.address.home.zip',
  HOME_REGION: 'applicant.primary.address.home.region',
  HOME_CITY: 'applicant.primary.address.home.city',
  HOME_LINE_1: 'applicant.primary.address.home.line.1',
  HOME_LINE_2: 'applicant.primary.address.home.line.2',
  HOME_COUNTRY: 'applicant.primary.address.home.country',
  MALE: 'primary-gender-male',
  FEMALE: 'primary-gender-female',
  PAN_NUMBER: 'applicant.primary.document.id.number',
  AADHAR_NUMBER: 'applicant.primary.document.id.aadhar.number',
  NATIONAL_ID_NUMBER: 'applicant.primary.document.id.national.number',
  PAN_ISSUE_COUNTRY: 'applicant.primary.document.id.country',
  AADHAR_ISSUE_COUNTRY: 'applicant.primary.document.address.country',
} as const);

export const RESIDENT_INDIA_DEFAULT_IDENTIFIERS = Object.freeze({
  PAN_ISSUE_COUNTRY: 'applicant.primary.document.id.country',
  AADHAR_ISSUE_COUNTRY: 'applicant.primary.document.address.country',
  US_CITIZENSHIP: 'applicant.primary.citizenship.country.us',
  TREATY_COUNTRY: 'applicant.primary.w8.treaty-country',
  FTIN_REQUIRED: 'applicant.primary.w8.ftin.not-required',
  SPECIAL_RATES_APPLY: 'applicant.primary.w8.special-rate.applicable',
  FATCA_RESIDENT_INDIA: 'applicant.primary.fatca.residence.country.in',
  NATIONAL_ID_NUMBER: 'applicant.primary.document.id.national.number',
  CITIZENSHIP_COUNTRY: 'applicant.primary.citizenship.country',
  HOME_COUNTRY: 'applicant.primary.address.home.country',
  NATIONAL_ID_TYPE: 'applicant.primary.document.id.type',
  NATIONAL_ID_FILE_TYPE: 'applicant.primary.document.id.photo-id.front.file-type',
  ADDRESS_FILE_TYPE: 'applicant.primary.document.address.front.file-type',
} as const);

export const NRI_DEFAULT_IDS = Object.freeze({
  CLAIM_TREATY_OPTION: 'applicant.primary.w8.treaty.opt-in',
  PASSPORT_NUMBER: 'applicant.primary.document.id.type',
} as const);

/** Values by system identifier. They are applied in this order, the later over the earlier. */
export type ValueTable = Readonly<Record<string, string | undefined>>;

const everybody = FORM_BY_DEFAULT_SELECTED_IDS;
/** On every form; what is empty here comes from the person who is signed in. */
export const FORM_BY_DEFAULT_SELECTED_QUESTIONS: ValueTable = Object.freeze({
  [everybody.POLITICALLY_EXPOSED_PERSON]: NO,
  [everybody.PAST_ACTIONS]: NO,
  [everybody.PAY_TAX_OTHER_THAN_INDIA]: NO,
  [everybody.FIRST_NAME]: '',
  [everybody.LAST_NAME]: '',
  [everybody.PHONE]: '',
  [everybody.EMAIL]: '',
});

const resident = RESIDENT_INDIA_DEFAULT_IDENTIFIERS;
export const RESIDENT_INDIA_DEFAULT_VALUES: ValueTable = Object.freeze({
  [resident.PAN_ISSUE_COUNTRY]: INDIA,
  [resident.AADHAR_ISSUE_COUNTRY]: INDIA,
  [resident.US_CITIZENSHIP]: NO,
  [resident.TREATY_COUNTRY]: INDIA,
  [resident.FTIN_REQUIRED]: NO,
  [resident.SPECIAL_RATES_APPLY]: NO,
  [resident.FATCA_RESIDENT_INDIA]: YES,
  [resident.CITIZENSHIP_COUNTRY]: INDIA,
  [resident.HOME_COUNTRY]: INDIA,
});

export const RESIDENT_INDIA_WITHOUT_DIGILOCKER: ValueTable = Object.freeze({
  [resident.NATIONAL_ID_TYPE]: PANCARD,
  [resident.NATIONAL_ID_FILE_TYPE]: IMAGE,
  [resident.ADDRESS_FILE_TYPE]: IMAGE,
  [resident.PAN_ISSUE_COUNTRY]: INDIA,
  [resident.AADHAR_ISSUE_COUNTRY]: INDIA,
});

export const NRI_DEFAULT_VALUES: ValueTable = Object.freeze({
  [NRI_DEFAULT_IDS.CLAIM_TREATY_OPTION]: NO,
  [NRI_DEFAULT_IDS.PASSPORT_NUMBER]: PASSPORT,
});

/** The signature under the advisory agreement, which shows its text itself. */
export const ADVISOR_AGREEMENT_SYSTEM_IDS = 'applicant.primary.document.ria-agreement.signature.image';

/** Whoever types the first of these numbers has typed the second. */
export const RESIDENT_PAN_NUMBER = 'applicant.primary.document.id.number';
export const RESIDENT_NATIONAL_NUMBER = 'applicant.primary.document.id.national.number';
