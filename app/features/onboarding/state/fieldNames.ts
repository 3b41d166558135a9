/*
 * Bridges the names used in the app and the ids of a concrete form. The frozen tables give names
 * their system identifiers, `FieldMapper` groups names for display, and `fieldIdsOf` walks once
 * through a form's questions and notes which id a name has there. Identifiers aren't unique: one
 * can serve several nominees, two kinds of national number or repeated questions, so the parent
 * question and the order in the form decide. Nominees are told apart by `setNomineeDetails`, which
 * `fieldIdsOf` calls for every question.
 */
import type { QuestionInfo } from './formRecord';

/**
 * The app's own names for questions and options, in groups that hold on every form. The identifiers are those of the
 * account-opening service.
 */

export const ClaimTaxIdentifier = Object.freeze({
  BenefitOwnerCountry: 'applicant.primary.w8.treaty-country',
  TinRequired: 'applicant.primary.w8.ftin.not-required',
  ForeignTaxIdNo: 'applicant.primary.w8.ftin',
  NationIDNumber: 'applicant.primary.document.id.national.number',
  SpecialRate: 'applicant.primary.w8.special-rate.applicable',
  SpecialRateParagraph: 'applicant.primary.w8.special-rate.paragraph',
  SpecialRateValue: 'applicant.primary.w8.special-rate.rate',
  SpecialRateIncomeType: 'applicant.primary.w8.special-rate.income-type',
  SpecialRateExplanation: 'applicant.primary.w8.special-rate.explanation',
} as const);

/**
 * `namesOf` makes the Agreement group from these keys, so their order here is the order of the
 * questions in the fourth step, and a key added here joins that step. The table is also spread
 * into `UiFieldIdentifier`, through which `fieldIdsOf` finds the ids.
 */
export const AgreementFieldIdentifier = Object.freeze({
  ReadRightObligation: 'application.legalese.received-agreements',
  RightAndObligation: 'application.legalese.rights-and-obligations-of-brokers',
  RiskClosure: 'application.legalese.risk-disclosure',
  GuidanceNote: 'application.legalese.disclosure.guidance-note.global-exchanges',
  PolicyAndProcedure: 'application.legalese.disclosure.other-policies-and-procedures',
  AnnexureA: 'application.legalese.disclosure.list-of-documents',
  VoluntaryAuthLetter: 'application.legalese.voluntary-authorization.custody',
  VoluntaryAuthTradingLetter: 'application.legalese.voluntary-authorization.trading',
  DeclarationUndertakings: 'application.legalese.declaration-of-understanding',
  FATCAPartnerJurisdiction: 'applicant.primary.w8.certification',
  FatCaExplainer: 'applicant.primary.fatca.explainer',
  NomineeAgreement: 'application.legalese.tod',
} as const);

/**
 * These keys form the FatcaCrs group in the same way, and come last in the second step.
 */
export const FATCACRSFieldIdentifier = Object.freeze({
  TaxResidencyCountry: 'applicant.primary.fatca.residence.country.in',
  TaxResidencyValue: 'applicant.primary.fatca.residence.multiple-countries.1.country',
  TaxResidencyTin: 'applicant.primary.fatca.residence.multiple-countries.1.tin',
  TaxResidencyTinCountry: 'applicant.primary.fatca.residence.multiple-countries.1.tin.country',
} as const);

/** The questions of the groups. */
export const UiFieldIdentifier = Object.freeze({
  FirstName: 'applicant.primary.name.first',
  LastName: 'applicant.primary.name.last',
  MiddleName: 'applicant.primary.name.middle',
  FatherNameFirst: 'applicant.primary.father.name.first',
  FatherNameMiddle: 'applicant.primary.father.name.middle',
  FatherNameLast: 'applicant.primary.father.name.last',
  Gender: 'applicant.primary.gender',
  Dob: 'applicant.primary.dob',
  CitizenShip: 'applicant.primary.citizenship.country',
  TaxResidency: 'applicant.primary.residency.status',
  PinCode: 'applicant.primary.address.home.zip',
  Country: 'applicant.primary.address.home.country',
  State: 'applicant.primary.address.home.region',
  City: 'applicant.primary.address.home.city',
  Address1: 'applicant.primary.address.home.line.1',
  Address2: 'applicant.primary.address.home.line.2',
  Address3: 'applicant.primary.address.home.line.3',
  InvestmentObjective: 'application.suitability.investment.objective',
  InvestmentExperience: 'application.suitability.investment.experience',
  RiskTolerance: 'application.suitability.risk-tolerance',
  AnnualIncome: 'application.suitability.annual-income',
  Occupation: 'applicant.primary.employment.occupation',
  OccupationOther: 'applicant.primary.employment.occupation.other',
  PoliticallyExposed: 'applicant.primary.politically-exposed',
  ActionInLast3years: 'applicant.primary.past-actions.exists',
  ActionDetails: 'applicant.primary.past-actions.details',
  PayTaxInOtherCountry: 'applicant.primary.residency.jurisdiction.tax-purpose',
  BirthCountry: 'applicant.primary.birth-country.country',
  SignatureImage: 'applicant.primary.document.signature.image',
  AadharNumber: 'applicant.primary.document.id.aadhar.number',
  FrontOfAadhar: 'applicant.primary.document.id.photo-id.front.image',
  BackOfAadhar: 'applicant.primary.document.id.photo-id.back.image',
  PanNumber: 'applicant.primary.document.id.national.number',
  UploadPan: 'applicant.primary.document.id.social-security-card.image',
  ...ClaimTaxIdentifier,
  ...AgreementFieldIdentifier,
  ...FATCACRSFieldIdentifier,
} as const);

/** These name options. */
export const OptionFieldIdentifier = Object.freeze({
  PoliticallyExposedYes: 'pep',
  PoliticallyExposedRelated: 'rca',
  PoliticallyExposedNo: 'not-pep',
  TaxResidencyResident: 'resident',
  TaxResidencyNonResident: 'non-resident-indian',
  TaxResidencyIndianOrigin: 'indian-origin',
  TaxResidencyForeignNational: 'foreign-national',
  TaxResidencyOverseasCitizen: 'overseas-citizen-of-india',
  NominateYes: 'nominate',
  NominateNo: 'do-not-nominate',
} as const);

/**
 * Nominees, whose names and shares are all called as those of the first and are told apart by the question above them;
 * and questions with the answer that suits nearly everybody.
 */
export const DefaultFieldIdentifier = Object.freeze({
  NomineeQuestion: 'application.tod.opt-in',
  NomineeOneName: 'application.tod.beneficiary.1.name.legal',
  NomineeOneRelation: 'application.tod.beneficiary.1.relationship',
  NomineeOneShare: 'application.tod.beneficiary.1.share-percent',
  NomineeOneMinor: 'application.tod.beneficiary.1.is-minor',
  NomineeOneMinorYes: 'yes',
  NomineeOneMinorNo: 'no',
  NomineeOneDocumentNumber: 'application.tod.beneficiary.1.document.id.number',
  NomineeAddSecond: 'application.tod.beneficiary.2.add',
  NomineeAddSecondYes: 'yes',
  NomineeAddSecondNo: 'no',
  NomineeTwoName: 'application.tod.beneficiary.1.name.legal',
  NomineeTwoRelation: 'application.tod.beneficiary.2.relationship',
  NomineeTwoShare: 'application.tod.beneficiary.1.share-percent',
  NomineeTwoMinor: 'application.tod.beneficiary.2.is-minor',
  NomineeTwoMinorYes: 'yes',
  NomineeTwoMinorNo: 'no',
  NomineeAddThird: 'application.tod.beneficiary.3.add',
  NomineeAddThirdYes: 'yes',
  NomineeAddThirdNo: 'no',
  NomineeThreeName: 'application.tod.beneficiary.1.name.legal',
  NomineeThreeRelation: 'application.tod.beneficiary.3.relationship',
  NomineeThreeShare: 'application.tod.beneficiary.1.share-percent',
  NomineeThreeMinor: 'application.tod.beneficiary.3.is-minor',
  NomineeThreeMinorYes: 'yes',
  NomineeThreeMinorNo: 'no',
  NomineeThreeDob: 'application.tod.beneficiary.3.dob',
  ContractDeliveryEmail: 'application.edocs.contract-notes.email',
  UserEmail: 'applicant.primary.email.personal',
  UserPhone: 'applicant.primary.phone.mobile',
  BeneficialSignPhoto: 'applicant.primary.w8.signature',
  IDNumber: 'applicant.primary.document.id.number',
  FacePhoto: 'applicant.primary.document.self-portrait.image',
  DefaultDocType: 'applicant.primary.document.id.type',
  DefaultDocTypeAns: 30609,
  NetWorth: 'application.suitability.net-worth.total',
  NetWorthAns: '10001-50000',
  CityOfBirth: 'applicant.primary.birth-country.city',
  ReceivedNotesBy: 'application.edocs.contract-notes.opt-in',
  ReceivedNotesByAns: 'electronic',
  MailAddressSame: 'applicant.primary.address.mailing.same-as-home',
  MailAddressSameYes: 'yes',
  AreYouUSCitizen: 'applicant.primary.citizenship.country.us',
  AreYouUSCitizenAns: 'no',
  TaxResidencyMultiple: 'applicant.primary.fatca.residence.has-multiple-countries',
  TaxResidencyMultipleAns: 'no',
  IDDocumentCountry: 'applicant.primary.document.id.country',
  IDDocumentCountryAns: 'IND',
  InitialAgreement: 'application.account-transfer.opt-in',
  InitialAgreementAns: 'agree',
} as const);

/**
 * The tables are `as const`, so a name that is added to one of them becomes a FieldName by itself.
 */
type Questions = typeof UiFieldIdentifier;
type Options = typeof OptionFieldIdentifier;
type Defaults = typeof DefaultFieldIdentifier;
/**
 * BirthCity has no identifier in the tables, so `fieldIdsOf` never finds an id for it.
 */
export type FieldName = keyof (Questions & Options & Defaults) | 'BirthCity';

/** Every name, under itself. */
export const FieldIdNameType = Object.freeze(
  Object.fromEntries(
    [UiFieldIdentifier, OptionFieldIdentifier, DefaultFieldIdentifier, { BirthCity: '' }]
      .flatMap((table) => Object.keys(table))
      .map((name) => [name, name]),
  ),
) as { readonly [Name in FieldName]: Name };

/**
 * `Object.keys` is typed as plain strings, hence the cast. It yields such keys in the order they
 * are written, on which the groups built from tables rely.
 */
const namesOf = <Name extends FieldName>(table: Readonly<Partial<Record<Name, unknown>>>) =>
  Object.keys(table) as Name[];

/** What is shown together, in its order. */
export const FieldMapper = Object.freeze({
  PersonalInfo: [
    'FirstName',
    'MiddleName',
    'LastName',
    'FatherNameFirst',
    'Gender',
    'Dob',
    'CitizenShip',
    'TaxResidency',
  ],
  YourAddress: ['PinCode', 'Country', 'State', 'City', 'Address1', 'Address2', 'Address3'],
  OtherDetails: [
    'InvestmentObjective',
    'InvestmentExperience',
    'RiskTolerance',
    'AnnualIncome',
    'Occupation',
    'OccupationOther',
  ],
  BackgroundDetails: [
    'PoliticallyExposed',
    'ActionInLast3years',
    'ActionDetails',
    'PayTaxInOtherCountry',
    'BirthCountry',
  ],
  KYC: ['AadharNumber', 'FrontOfAadhar', 'BackOfAadhar', 'PanNumber', 'UploadPan'],
  ClaimTax: namesOf(ClaimTaxIdentifier),
  Agreement: namesOf(AgreementFieldIdentifier),
  FatcaCrs: namesOf(FATCACRSFieldIdentifier),
  NomineeOne: ['NomineeOneName', 'NomineeOneRelation', 'NomineeOneShare'],
  NomineeTwo: ['NomineeTwoName', 'NomineeTwoRelation', 'NomineeTwoShare'],
  NomineeThree: ['NomineeThreeName', 'NomineeThreeRelation', 'NomineeThreeShare'],
} satisfies Record<string, readonly FieldName[]>);

/**
 * `satisfies` checks the names without widening the keys, so this is the union of the exact group
 * names and not just string.
 */
export type FieldGroup = keyof typeof FieldMapper;

/** The names of the groups, under themselves. */
export const FieldMapperType = Object.freeze(
  Object.fromEntries(Object.keys(FieldMapper).map((name) => [name, name])),
) as { readonly [Name in FieldGroup]: Name };

/** What each name stands for in a form: the id of a question, or of an option. What the form lacks is missing. */
export type FieldIds = Partial<Record<FieldName, string>>;

/** Each nominee: the question that opens the way to them, with its options; their own questions begin with `person`. */
export const nominees = [
  { gate: 'NomineeQuestion', yes: 'NominateYes', no: 'NominateNo', person: 'NomineeOne' },
  { gate: 'NomineeAddSecond', yes: 'NomineeAddSecondYes', no: 'NomineeAddSecondNo', person: 'NomineeTwo' },
  { gate: 'NomineeAddThird', yes: 'NomineeAddThirdYes', no: 'NomineeAddThirdNo', person: 'NomineeThree' },
] as const;

/** Enters what a question has to do with a nominee: 1, 2 or 3. */
export function setNomineeDetails(question: QuestionInfo, ids: FieldIds, nominee: number) {
  // Counted from 1; a number out of range falls back to the first nominee.
  const { gate, person } = nominees[nominee - 1] ?? nominees[0];
  // Widened so that names put together at run time can be looked up; one that doesn't exist gives
  // undefined.
  const identifiers: Readonly<Record<string, unknown>> = DefaultFieldIdentifier;
  const enter = (name: FieldName) => {
    if (question.systemIdentifier !== identifiers[name]) return;
    // A plain assignment: if a form repeats the question, the last one counts.
    ids[name] = question.queId ?? '';
    // For NomineeOneMinor the id of the option 'yes' goes under NomineeOneMinorYes. 'yes' and 'no'
    // belong to several questions, so they can only be assigned here, where the question is known.
    // NomineeQuestion has no such Yes and No names; its options are found through
    // `OptionFieldIdentifier`.
    for (const { systemIdentifier, optionId } of question.questionOptions)
      for (const answer of [`${name}Yes`, `${name}No`])
        if (systemIdentifier === identifiers[answer]) ids[answer as FieldName] = optionId;
  };
  // Comes before the check of the parent, because a gate isn't below itself and would be turned
  // away there.
  enter(gate);
  // The name has the same identifier for all three nominees: below
  // 'application.tod.beneficiary.2.add' it is NomineeTwoName, below
  // 'application.tod.beneficiary.3.add' NomineeThreeName. Without this check the last such
  // question in the form would be taken for each of them.
  if (question.parentIdentifier !== identifiers[gate]) return;
  for (const part of ['Name', 'Relation', 'Share', 'Minor'] as const) enter(`${person}${part}`);
}

/**
 * Returns the first match in the order of the table, or undefined. Two names with one identifier
 * can't be told apart here, which is why `fieldIdsOf` handles PanNumber and NationIDNumber itself.
 */
const nameOf = <Name extends FieldName>(table: Readonly<Record<Name, string>>, identifier: string) =>
  namesOf(table).find((name) => table[name] === identifier);

/** Of these the last one of a form counts; some only below another question. */
const lastOnes: readonly (readonly [name: keyof Defaults, parent?: keyof Defaults])[] = [
  ['IDNumber'],
  ['FacePhoto'],
  ['ContractDeliveryEmail'],
  ['UserEmail'],
  ['UserPhone'],
  ['BeneficialSignPhoto', 'AreYouUSCitizen'],
  ['NomineeThreeDob', 'NomineeAddThird'],
];

/** Finds the named questions and options in a form. */
export function fieldIdsOf(questions: readonly QuestionInfo[]): FieldIds {
  // Names that aren't found get no key at all, so readers have to expect undefined.
  const ids: FieldIds = {};
  for (const question of questions) {
    const { queId = '', systemIdentifier, parentIdentifier, questionOptions } = question;
    // PanNumber carries this identifier too, and the parent question decides: below
    // AreYouUSCitizen it is NationIDNumber, anywhere else PanNumber. The last of each kind counts.
    if (systemIdentifier === ClaimTaxIdentifier.NationIDNumber) {
      const isForeign = parentIdentifier === DefaultFieldIdentifier.AreYouUSCitizen;
      ids[isForeign ? 'NationIDNumber' : 'PanNumber'] = queId;
    } else {
      const name = nameOf(UiFieldIdentifier, systemIdentifier);
      // Here the first question with an identifier counts; `||=` passes over later ones unless the
      // id so far is empty.
      if (name) ids[name] ||= queId;
    }
    // An occupation question below another one may come first and be taken by the step above. This
    // puts the one without a parent in its place: id 5 below a parent and then 9 without one gives
    // 9, and so does 9 followed by 5.
    if (systemIdentifier === UiFieldIdentifier.Occupation && !parentIdentifier) ids.Occupation = queId;

    for (const [name, parent] of lastOnes) {
      // A name listed without a parent takes the question wherever it stands. The others need
      // theirs: a BeneficialSignPhoto that isn't below AreYouUSCitizen is passed over.
      const isBelow = !parent || parentIdentifier === DefaultFieldIdentifier[parent];
      if (isBelow && systemIdentifier === DefaultFieldIdentifier[name]) ids[name] = queId;
    }
    for (const option of questionOptions) {
      const name = nameOf(OptionFieldIdentifier, option.systemIdentifier);
      // Options are searched in all questions alike, and the last one with an identifier counts.
      // 'yes' and 'no' aren't in this table; `setNomineeDetails` sees to them.
      if (name) ids[name] = option.optionId;
    }
    // Each question is tried for all three, as its identifier alone doesn't tell whose it is.
    for (const nominee of [1, 2, 3]) setNomineeDetails(question, ids, nominee);
  }
  return ids;
}
