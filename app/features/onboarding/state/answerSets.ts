import { API_DATE_PARAM_FORMAT, DISPLAY_DATE_FORMAT, readDate } from '#/localization/dates';
import { type AnswerEntry, FieldOperationType } from './answerEntries';
import type { CurrentUserAuthResponse } from './currentUser';
import type { AadharDetail, PanDetails } from './digilocker';
import type { Form, QuestionInfo } from './formRecord';
import {
  DEFAULT_HIDDEN_FIELDS_IDS,
  DIGILOCKER_HIDDEN_FIELDS_IDS,
  DIGILOCKER_PREFILLED_IDS,
  FORM_BY_DEFAULT_SELECTED_IDS,
  FORM_BY_DEFAULT_SELECTED_QUESTIONS,
  NRI_DEFAULT_VALUES,
  RESIDENT_INDIA_DEFAULT_VALUES,
  RESIDENT_INDIA_WITHOUT_DIGILOCKER,
  type ValueTable,
} from './identifiers';

/** Answers that the person need not type, by question id. */
export type AnswerSet = Record<string, AnswerEntry>;

type Questions = readonly QuestionInfo[];
/** Turns a value into the id of an option; without one the value itself is the answer. */
type OptionMapper = (value: string, question: QuestionInfo) => string | undefined;

const optionOf: OptionMapper = (value, { questionOptions }) =>
  questionOptions.find(({ systemIdentifier }) => systemIdentifier === value)?.optionId;

/** Answers every question that a value belongs to, but for those in `savedIds`, whose answers the service holds. */
export function buildAnswerSet(
  values: ValueTable,
  questions: Questions,
  savedIds: readonly string[] = [],
  mapper?: OptionMapper,
): AnswerSet {
  const answers: AnswerSet = {};
  for (const [identifier, value] of Object.entries(values)) {
    if (!value) continue;
    for (const question of questions) {
      const { queId, systemIdentifier, questionOptions } = question;
      if (systemIdentifier !== identifier || !queId || savedIds.includes(queId)) continue;
      const option = questionOptions.length ? mapper?.(value, question) : undefined;
      answers[queId] = { answer: option || value, type: FieldOperationType.MODIFIED };
    }
  }
  return answers;
}

const ids = DIGILOCKER_PREFILLED_IDS;
const genders: Readonly<Record<string, string | undefined>> = {
  m: ids.MALE,
  male: ids.MALE,
  f: ids.FEMALE,
  female: ids.FEMALE,
};

/** The documents' date in the form of an answer; nothing for one that is none. */
function birthDate(text: string) {
  const date = readDate(text, DISPLAY_DATE_FORMAT);
  return date.format(DISPLAY_DATE_FORMAT) === text ? date.format(API_DATE_PARAM_FORMAT) : '';
}

/** What the documents hold, by the identifier of the question that it answers. */
function valuesOf(pan: PanDetails, aadhar: AadharDetail): ValueTable {
  const names = pan.getFatherName.split(/\s+/).filter(Boolean);
  const address = aadhar.getSplitAddress;
  const line = address?.getAddressLine ?? '';
  const half = Math.ceil(line.length / 2);
  return {
    [ids.FIRST_NAME]: pan.getFirstName,
    [ids.MIDDLE_NAME]: pan.getMiddleName,
    [ids.LAST_NAME]: pan.getLastName,
    [ids.FATHER_FIRST_NAME]: names.length > 1 ? names.slice(0, -1).join(' ') : names[0],
    [ids.FATHER_LAST_NAME]: names.length > 1 ? names.at(-1) : '',
    [ids.DOB]: birthDate(pan.getDateOfBirth),
    [ids.HOME_ZIP]: address?.getPincode,
    [ids.HOME_REGION]: address?.getState?.[0]?.[0],
    [ids.HOME_CITY]: address?.getCity?.[0],
    [ids.HOME_COUNTRY]: address?.getCountry?.[1],
    [ids.HOME_LINE_1]: line.slice(0, half),
    [ids.HOME_LINE_2]: line.slice(half),
    [ids.CITIZENSHIP_COUNTRY]: 'IND',
    [ids.GENDER]: genders[pan.getGender.toLowerCase()],
    [ids.PAN_NUMBER]: pan.getNumber,
    [ids.NATIONAL_ID_NUMBER]: pan.getNumber,
    [ids.PAN_ISSUE_COUNTRY]: 'IND',
    [ids.AADHAR_ISSUE_COUNTRY]: 'IND',
    [ids.AADHAR_NUMBER]: aadhar.getUid,
  };
}

/** Names and addresses, which documents hold as a whole: a part that they leave out isn't there. */
const wholes: readonly (readonly string[])[] = [
  [ids.FIRST_NAME, ids.MIDDLE_NAME, ids.LAST_NAME],
  [ids.FATHER_FIRST_NAME, ids.FATHER_LAST_NAME],
  [ids.HOME_LINE_1, ids.HOME_LINE_2, ids.HOME_CITY, ids.HOME_REGION, ids.HOME_ZIP],
];

/** Tells of a question whether a person's documents know better than they do. */
export function isDocumentedBy(pan: PanDetails, aadhar: AadharDetail) {
  const values = valuesOf(pan, aadhar);
  return ({ systemIdentifier: id }: { systemIdentifier: string }) =>
    [id, ...(wholes.find((parts) => parts.includes(id)) ?? [])].some((part) => values[part]);
}

/** Tells of a question whether the documents themselves answer it. */
export function isAnsweredBy(pan: PanDetails, aadhar: AadharDetail) {
  const values = valuesOf(pan, aadhar);
  return ({ systemIdentifier: id }: { systemIdentifier: string }) => Boolean(values[id]);
}

/**
 * Whether a person's documents have given the answers that the service holds. Nobody else cuts an address in two like
 * theirs.
 */
export function areDocumentsUsed(
  pan: PanDetails,
  aadhar: AadharDetail,
  answers: readonly { systemIdentifier: string; answer: string }[],
): boolean {
  const values = valuesOf(pan, aadhar);
  const halves: readonly string[] = [ids.HOME_LINE_1, ids.HOME_LINE_2];
  return answers.some(
    ({ systemIdentifier: id, answer }) => answer && halves.includes(id) && values[id]?.trim() === answer,
  );
}

/** What a person's documents answer. */
export function generateDigiLockerAnswerSet(
  pan: PanDetails,
  aadhar: AadharDetail,
  questions: Questions,
  savedIds: readonly string[] = [],
): AnswerSet {
  const values = valuesOf(pan, aadhar);
  const isGender = ({ systemIdentifier }: QuestionInfo) => systemIdentifier === ids.GENDER;
  // Where the form doesn't offer theirs, the raw text would be no answer.
  const answerable = questions.filter(
    (question) => !isGender(question) || optionOf(values[ids.GENDER] ?? '', question),
  );
  return buildAnswerSet(values, answerable, savedIds, (value, question) =>
    isGender(question) ? optionOf(value, question) : undefined,
  );
}

/** What follows from the person's account. With documents the names come from those. */
export function setFormByDefaultSelectedIds(
  questions: Questions,
  savedIds: readonly string[] = [],
  user?: CurrentUserAuthResponse,
  isDigiLocker = false,
): AnswerSet {
  const { FIRST_NAME, LAST_NAME, EMAIL, PHONE } = FORM_BY_DEFAULT_SELECTED_IDS;
  const { firstNameValue, lastNameValue, emailValue, phoneValue } = user?.currentUserValue ?? {};
  const values: ValueTable = {
    ...FORM_BY_DEFAULT_SELECTED_QUESTIONS,
    ...(!isDigiLocker && { [FIRST_NAME]: firstNameValue, [LAST_NAME]: lastNameValue }),
    [EMAIL]: emailValue,
    [PHONE]: phoneValue,
  };
  return buildAnswerSet(values, questions, savedIds, optionOf);
}

/** What follows from the form. */
export function setDefaultValues(
  questions: Questions,
  savedIds: readonly string[] = [],
  isResident = false,
  isDigiLocker = false,
): AnswerSet {
  const values = isResident
    ? { ...RESIDENT_INDIA_DEFAULT_VALUES, ...(!isDigiLocker && RESIDENT_INDIA_WITHOUT_DIGILOCKER) }
    : NRI_DEFAULT_VALUES;
  return buildAnswerSet(values, questions, savedIds, optionOf);
}

/**
 * Hides, of each question that the form may hold twice, the first one that shows. The national id number is only hidden
 * where there really are two of it.
 */
export function hideFields(isDigiLocker: boolean, form?: Form): Form | undefined {
  const hideable = isDigiLocker ? DIGILOCKER_HIDDEN_FIELDS_IDS : DEFAULT_HIDDEN_FIELDS_IDS;
  const listed = new Set<string>(Object.values(hideable));
  const all = (form?.formPages ?? []).flatMap(({ questionList }) => questionList);
  const isNationalId = ({ systemIdentifier }: QuestionInfo) => systemIdentifier === hideable.PAN_NUMBER;
  const isTwice = all.filter(isNationalId).length > 1;

  const hidden = new Set<string>();
  for (const question of all) {
    const { systemIdentifier, isHidden } = question;
    if (isHidden || !listed.has(systemIdentifier)) continue;
    const stays = hidden.has(systemIdentifier) || (isNationalId(question) && !isTwice);
    question.is_hidden = stays ? '0' : '1';
    if (!stays) hidden.add(systemIdentifier);
  }
  return form;
}
