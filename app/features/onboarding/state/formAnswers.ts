import { recordError } from '#/platform/crashReporter';
import { RESIDENT_INDIAN_FORM } from '#/shell/constants';
import type { AnswerMap } from './answerEntries';
import {
  type AnswerSet,
  generateDigiLockerAnswerSet,
  setDefaultValues,
  setFormByDefaultSelectedIds,
} from './answerSets';
import type { CurrentUserAuthResponse } from './currentUser';
import type { FetchDigiLockerDocumentsResponse } from './digilocker';
import type { Form, QuestionInfo } from './formRecord';

/** The state of account opening, as far as answers follow from it. */
interface Known {
  form?: Form;
  questionList?: readonly QuestionInfo[];
  answerData: AnswerMap;
  savedIds: readonly string[];
  digiLockerFlow: boolean;
  digiLockerDocuments?: FetchDigiLockerDocumentsResponse;
  currentAuthUser?: CurrentUserAuthResponse;
}

/** What the person's documents answer in this form; nothing where they are not used. */
export function answersOfDocuments(
  { digiLockerFlow, digiLockerDocuments, questionList = [] }: Partial<Known>,
  savedIds?: readonly string[],
): AnswerSet {
  const { panDetails, aadharDetail } = digiLockerDocuments?.getData ?? {};
  if (!digiLockerFlow || !panDetails || !aadharDetail) return {};
  return generateDigiLockerAnswerSet(panDetails, aadharDetail, questionList, savedIds);
}

/**
 * The answers with all that the person need not type. A later set wins over an earlier one, but none over what the
 * person has edited.
 */
export function withDefaults(known: Known): AnswerMap {
  const { form, questionList = [], savedIds, digiLockerFlow, currentAuthUser } = known;
  const answers = { ...known.answerData };
  const lay = (set: AnswerSet) => {
    for (const [id, entry] of Object.entries(set)) if (!answers[id]?.isEdited) answers[id] = entry;
  };
  try {
    lay(answersOfDocuments(known, savedIds));
    lay(setDefaultValues(questionList, savedIds, form?.formId === RESIDENT_INDIAN_FORM, digiLockerFlow));
    lay(setFormByDefaultSelectedIds(questionList, savedIds, currentAuthUser, digiLockerFlow));
  } catch (error) {
    recordError(error);
  }
  return answers;
}
