/*
 * Holds fixed tables and lists on how single questions look and what they are answered with at
 * first, by system identifier rather than by the question ids of a form. `LabelMapper` names
 * entries of `StringConst.Onboarding`, while the tooltips and manual labels hold the texts
 * themselves, read once when the module loads. `DefaultAnswer` is looked up for each question in
 * `defaultAnswersOf`, which turns it into an option's id where one fits.
 */
import { API_DATE_PARAM_FORMAT, getFormattedDate } from '#/localization/dates';
import { StringConst } from '#/localization/texts';
import { DefaultFieldIdentifier as known, UiFieldIdentifier as shown } from './fieldNames';

// How single questions are to be shown, by their system identifiers.

/** The text of `StringConst.Onboarding` that names a question. */
export const LabelMapper: Readonly<Record<string, keyof typeof StringConst.Onboarding>> = Object.freeze({
  [shown.SignatureImage]: 'uploadSignature',
  [shown.FrontOfAadhar]: 'uploadFrontOfAadhar',
  [shown.BackOfAadhar]: 'uploadBackOfAadhar',
  [shown.UploadPan]: 'uploadPanCard',
  [shown.RiskClosure]: 'riskDisclosure',
  [shown.GuidanceNote]: 'guidanceNote',
  [shown.RightAndObligation]: 'RightsObligations',
  [shown.FATCAPartnerJurisdiction]: 'FATCAPartnerJurisdiction',
  [shown.FatCaExplainer]: 'FatCaExplainer',
  [shown.ReadRightObligation]: 'ReadRightObligation',
  [shown.NomineeAgreement]: 'NomineeAgreement',
  [shown.AnnexureA]: 'AnnexureA',
  [shown.VoluntaryAuthLetter]: 'VoluntaryAuthLetter',
  [shown.VoluntaryAuthTradingLetter]: 'VoluntaryAuthTradingLetter',
  [shown.DeclarationUndertakings]: 'DeclarationUndertakings',
  [shown.PolicyAndProcedure]: 'policyProcedure',
  [shown.FatherNameFirst]: 'fatherName',
  [shown.SpecialRateParagraph]: 'rateParagraph',
});

/**
 * `as const` keeps 'number-pad' a literal type instead of a plain string.
 */
export const KeyboardTypeMapper = Object.freeze({
  [shown.PinCode]: 'number-pad',
  [shown.AadharNumber]: 'number-pad',
  [shown.SpecialRateValue]: 'number-pad',
} as const);

const { Onboarding } = StringConst;

/**
 * NationIDNumber and PanNumber share one identifier, so what is entered for the one is found for
 * the other too.
 */
export const FieldWithToolTip: Readonly<Record<string, string>> = Object.freeze({
  [shown.InvestmentObjective]: Onboarding.investmentObjectiveToolTip,
  [shown.RiskTolerance]: Onboarding.riskToleranceToolTip,
  [shown.ForeignTaxIdNo]: '',
  [shown.NationIDNumber]: Onboarding.nationalIdToolTip,
});

/** Typed in capitals. */
export const AutoCaps: readonly string[] = [
  shown.NationIDNumber,
  shown.ForeignTaxIdNo,
  shown.TaxResidencyTin,
];

export const ManualShowLabel: Readonly<Record<string, string>> = Object.freeze({
  [shown.CitizenShip]: Onboarding.citizenship,
  [shown.BirthCountry]: Onboarding.birthCountry,
});

export const COUNTRY_CODE_INDIA = 'IND';
export const DefaultCountryIndia: readonly string[] = [shown.Country, shown.BirthCountry, shown.CitizenShip];

/**
 * Worked out once at loading, and before `DefaultAnswer`, which formats it while the table is
 * built.
 */
const minorSince = new Date();
// Somebody born on that day is 17 and so still below 18. A 29 February can roll over: from 2024 it
// leads to 1 March 2007.
minorSince.setFullYear(minorSince.getFullYear() - 17);

/** An option by its identifier, or the answer itself. */
export const DefaultAnswer: Readonly<Record<string, string | number | undefined>> = Object.freeze({
  [known.DefaultDocType]: known.DefaultDocTypeAns,
  [known.NomineeThreeDob]: getFormattedDate(minorSince, API_DATE_PARAM_FORMAT),
  [known.MailAddressSame]: known.MailAddressSameYes,
  [known.AreYouUSCitizen]: known.AreYouUSCitizenAns,
  [known.IDDocumentCountry]: known.IDDocumentCountryAns,
  [known.NomineeOneDocumentNumber]: 'NA',
});
