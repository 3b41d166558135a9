import { type AnswerMap, isAnswered } from './answerEntries';
import type { QuestionInfo } from './formRecord';
import { DEFAULT_HIDDEN_FIELDS_IDS, NRI_DEFAULT_IDS } from './identifiers';
import { DocType, QuestionType } from './questionCodes';

type Questions = readonly QuestionInfo[];

/** The kind of answer a question takes: a signature is a file by its code. */
export const kindOf = ({ isFileType, documentTypeId, fieldTypeId }: QuestionInfo) =>
  isFileType && documentTypeId === DocType.DigitalSignature ? QuestionType.SignImage : fieldTypeId;

/** Whether the question that this one depends on is answered with the option that shows it. */
export const isParentChosen = (question: QuestionInfo, answers: AnswerMap) =>
  !question.parentIdentifier || answers[question.parentQuestionId ?? '']?.answer === question.parentOptionId;

const isIdentityType = ({ systemIdentifier }: QuestionInfo) =>
  systemIdentifier === NRI_DEFAULT_IDS.PASSPORT_NUMBER;

/** Where an identity document is asked for twice, each choice leads to questions of its own. */
export const isOneOfTwoIdentityTypes = (question: QuestionInfo, siblings: Questions) =>
  isIdentityType(question) && siblings.filter(isIdentityType).length > 1;

/** Whether the person sees a question. A list of one choice is none, but for the identity document where it stands twice. */
export function isVisible(question: QuestionInfo, answers: AnswerMap, siblings: Questions): boolean {
  if (question.isHidden || question.systemIdentifier === DEFAULT_HIDDEN_FIELDS_IDS.CLAIM_TREATY_OPTION)
    return false;
  if (question.parentIdentifier) return isParentChosen(question, answers);
  if (question.fieldTypeId !== QuestionType.Select) return true;
  const choices = question.questionOptions.filter(({ systemIdentifier }) => systemIdentifier !== 'xml');
  return choices.length > 1 || isOneOfTwoIdentityTypes(question, siblings);
}

/** Whether a question needs nothing more. A typed name answers a signature before it is drawn. */
export function isComplete(question: QuestionInfo, answers: AnswerMap, signName = ''): boolean {
  const answer = answers[question.queId ?? '']?.answer;
  const { fieldTypeId, questionOptions: options } = question;
  if (kindOf(question) === QuestionType.SignImage && signName.trim()) return true;
  const isChoice = fieldTypeId === QuestionType.Select || fieldTypeId === QuestionType.Radio;
  if (isChoice && typeof answer === 'string' && options.length)
    return options.some(({ optionId }) => optionId === answer);
  return isAnswered(answer);
}

/** The questions under a question, by its id. */
export type Dependants = ReadonlyMap<string, Questions>;

export function dependantsOf(questions: Questions): Dependants {
  const under = new Map<string, QuestionInfo[]>();
  for (const question of questions) {
    const parent = question.parentQuestionId;
    if (!parent) continue;
    const others = under.get(parent);
    if (others) others.push(question);
    else under.set(parent, [question]);
  }
  return under;
}

/** Everything that stands or falls with a question, however deep; `isKept` spares a child with all below it. */
export function allBelow(
  id: string,
  dependants: Dependants,
  isKept: (child: QuestionInfo) => boolean,
): string[] {
  const found = new Set<string>();
  const waiting = (dependants.get(id) ?? []).filter((child) => !isKept(child));
  for (const { queId = '' } of waiting) {
    if (found.has(queId) || queId === id) continue;
    found.add(queId);
    waiting.push(...(dependants.get(queId) ?? []));
  }
  return [...found];
}
