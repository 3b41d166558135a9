/*
 * Checks what an applicant enters, on three occasions: a typed or chosen answer, an uploaded file,
 * and the whole application before it is submitted. The first two return a message for the person,
 * or undefined when nothing is wrong. The last returns an object of labels and reasons, which is
 * empty when nothing is missing. Nothing here changes the application.
 */
import { DIGILOCKER_HIDDEN_FIELDS_IDS } from '../../app/features/onboarding/state/identifiers';
import { DocType, InputType, QuestionType } from '../../app/features/onboarding/state/questionCodes';
import type { Application, Upload } from './application';
import { isCountry } from './countries';
import type { Question } from './formBuilder';

/**
 * Longest answers by rule set, counted after trimming. A rule set that isn't listed allows 500
 * characters.
 */
const lengths: Readonly<Record<string, number | undefined>> = {
  [InputType.Name0To20Chars]: 20,
  [InputType.Name0To30Chars]: 30,
  [InputType.String0To10Chars]: 10,
  [InputType.AddressLine0To40Chars]: 40,
  [InputType.AddressLine0To100Chars]: 100,
  [InputType.AddressLineNoPoBox0To100Chars]: 100,
  [InputType.Email3To70Chars]: 70,
};

const identityNumber = 'applicant.primary.document.id';
/**
 * Keyed by system identifier and applied to one form alone, so the same identifier on another form
 * isn't held to these formats.
 */
const patterns: Readonly<Record<string, readonly [RegExp, string] | undefined>> = {
  'applicant.primary.address.home.zip': [/^\d{6}$/, 'Enter a valid PIN code'],
  [`${identityNumber}.number`]: [/^[A-Z]{5}\d{4}[A-Z]$/i, 'Enter a valid PAN'],
  [`${identityNumber}.aadhar.number`]: [/^([2-9]\d{11}|X{8}\d{4})$/, 'Enter a valid Aadhaar number'],
};

function isDay(text: string) {
  // Expects month/day/year. A text of another shape leaves the parts undefined, which makes an
  // invalid date. Comparing the day catches dates such as 02/30/2026, should the engine roll them
  // over into March.
  const [, month, day, year] = /^(\d\d)\/(\d\d)\/(\d{4})$/.exec(text) ?? [];
  const date = new Date(`${year}-${month}-${day}T00:00:00Z`);
  return !Number.isNaN(date.getTime()) && date.getUTCDate() === Number(day);
}

/** What is wrong with a typed or chosen answer. */
export function problemOf(question: Question, value: unknown, { form }: Application): string | undefined {
  const { type_id, rule_set_id, system_identifier, options } = question;
  const text = String(value).trim();
  if (!text) return 'An answer can’t be empty';
  // A question with options is settled here, whatever its type. Identifiers are compared as text,
  // so 12 and "12" choose the same option.
  if (options.length) return options.some(({ id }) => String(id) === text) ? undefined : 'Choose an option';
  // Most cases settle the matter themselves. A well-formed email address, and types without a
  // case, go on to the length and format checks below.
  switch (String(type_id)) {
    case QuestionType.CheckBox:
      // Looks at the raw value: the text "true" is refused.
      return typeof value === 'boolean' ? undefined : 'Tick the box or leave it';
    case QuestionType.Country:
      return isCountry(text) ? undefined : 'Choose a country';
    case QuestionType.Date:
      return isDay(text) ? undefined : 'Enter a valid date';
    case QuestionType.Email:
      if (!/^\S+@\S+\.\w+$/.test(text)) return 'Enter a valid email address';
      break;
    case QuestionType.Phone:
      return /^\+\d{8,15}$/.test(text) ? undefined : 'Enter a valid phone number';
    case QuestionType.Number:
      return /^\d+(\.\d+)?$/.test(text) ? undefined : 'Enter a number';
  }
  if (text.length > (lengths[String(rule_set_id)] ?? 500)) return 'This answer is too long';
  // Without a pattern both names stay undefined, and the comparison with false below then lets the
  // answer pass.
  const [pattern, message] = (form.id === 210 && patterns[system_identifier]) || [];
  return pattern?.test(text) === false ? message : undefined;
}

/** What is wrong with a file. */
export function fileProblem({ rule_set_id, type_id }: Question, file: Upload, most: number) {
  // A file sent to another kind of question is refused before its size or type matters. A file of
  // exactly the greatest size still passes, and its kind is judged by its stated type.
  if (String(type_id) !== QuestionType.File) return 'No file was asked for';
  if (!file.content.length) return 'The file is empty';
  if (file.content.length > most) return 'File is too large';
  const isPdf = file.type === 'application/pdf';
  const isImage = file.type.startsWith('image/');
  if (String(rule_set_id) === InputType.DocumentPdf && !isPdf) return 'Upload a PDF';
  if (String(rule_set_id) === InputType.DocumentImage && !isImage) return 'Upload a picture';
  return isPdf || isImage ? undefined : 'Upload a picture or a PDF';
}

const documented = new Set<string>(Object.values(DIGILOCKER_HIDDEN_FIELDS_IDS));
const signature = Number(DocType.DigitalSignature);

/** What is still missing before an application can be submitted, by label. */
export function missingIn(application: Application): Record<string, string> {
  // Questions that are hidden by the answers above them are not demanded, so changing one answer
  // can add to or shorten this list.
  const { form, answers, isVerified } = application;
  const missing = form.questions.filter(
    (question) =>
      !question.is_optional &&
      !answers.has(question.id) &&
      application.isAsked(question) &&
      // Verified documents speak for themselves.
      !(isVerified && documented.has(question.system_identifier)),
  );
  // Labels are the keys, so missing questions that share a label become one entry, with the reason
  // of the last.
  return Object.fromEntries(
    missing.map(({ translations, document_type_id }) => [
      translations[0]?.data ?? '',
      document_type_id === signature ? 'has to be signed' : 'is required',
    ]),
  );
}
