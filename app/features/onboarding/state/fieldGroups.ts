/*
 * Turns the names of `FieldMapper` into the ids of the open form and judges pages by them. One
 * memoised selector derives ids, groups, steps, default answers and text rules together from the
 * question list, and `FieldSelectors` hands out its parts. The functions below it are plain:
 * callers pass in answers, questions and ids. On the nominee page `openNominees` first decides who
 * is asked for, and both the check for completeness and the choice of what to send build on that.
 */
import { createSelector } from '@reduxjs/toolkit';
import { StringConst } from '#/localization/texts';
import { type AnswerMap, FieldOperationType, isAnswered } from './answerEntries';
import { DefaultAnswer } from './fieldLabels';
import {
  type FieldGroup,
  type FieldIds,
  FieldMapper,
  type FieldName,
  fieldIdsOf,
  nominees,
  UiFieldIdentifier,
} from './fieldNames';
import type { QuestionInfo } from './formRecord';
import { OnboardingSelectors } from './onboardingSelectors';
import { identityRules } from './pageChecks';
import { isParentChosen } from './questionRules';

type Questions = readonly QuestionInfo[];
type ByName<Value> = Partial<Record<FieldName, Value>>;

const { Common, YupError } = StringConst;

/** What an option is called; null for one that isn't offered. */
const optionLabels: ByName<string | null> = {
  PoliticallyExposedYes: Common.yes,
  PoliticallyExposedNo: Common.no,
  PoliticallyExposedRelated: null,
  TaxResidencyIndianOrigin: null,
  TaxResidencyForeignNational: null,
  TaxResidencyOverseasCitizen: null,
  NominateYes: Common.yes,
  NominateNo: Common.no,
};

/**
 * The patterns cover the whole text: 110001 passes as a PinCode, 011000 doesn't, since it begins
 * with 0. A FirstName takes at least three letters from a to z, small or capital, a LastName at
 * least one; a space fails in both.
 */
const textRules: ByName<{ pattern: RegExp; error: string }> = {
  PanNumber: identityRules[UiFieldIdentifier.PanNumber],
  AadharNumber: identityRules[UiFieldIdentifier.AadharNumber],
  PinCode: { pattern: /^[1-9]\d{5}$/, error: YupError.msgValidZipCode },
  FirstName: { pattern: /^[a-z]{3,}$/i, error: YupError.validFirstName },
  LastName: { pattern: /^[a-z]+$/i, error: YupError.validLastName },
};

/** The same values by the ids that a form has for the names. */
const byId = <Value>(values: ByName<Value>, ids: FieldIds): Readonly<Record<string, Value | undefined>> =>
  Object.fromEntries(
    (Object.entries(values) as [FieldName, Value][]).flatMap(([name, value]) => {
      const id = ids[name];
      // A name without an id is dropped; otherwise all such names would meet under one key.
      return id ? [[id, value]] : [];
    }),
  );

/** How a form's options are called, and what its texts have to look like. */
export function fetchOtherDetails(ids: FieldIds) {
  const rules = Object.entries(byId(textRules, ids));
  return {
    optionMapper: byId(optionLabels, ids),
    regexValidation: Object.fromEntries(rules.map(([id, rule]) => [id, rule?.pattern])),
    regexFailMessage: Object.fromEntries(rules.map(([id, rule]) => [id, rule?.error])),
  };
}

function defaultAnswersOf(questions: Questions) {
  const answers: Record<string, string | number> = {};
  for (const { queId = '', systemIdentifier, questionOptions } of questions) {
    const value = DefaultAnswer[systemIdentifier];
    if (value === undefined) continue;
    // The default 'no' becomes the id of the option called 'no'. Where no option fits, as for a
    // date, the value itself is the answer.
    const option = questionOptions.find((choice) => choice.systemIdentifier === value);
    answers[queId] = option?.optionId ?? value;
  }
  return answers;
}

type Groups = Readonly<Record<FieldGroup, readonly string[]>>;

/** What the names mean in the form that is open. */
const getFields = createSelector(OnboardingSelectors.getQuestionList, (questions) => {
  // Worked out again when the question list is another array; until then the selectors below
  // return the very same objects.
  const fieldIds = fieldIdsOf(questions);
  // An empty id holds the place of a name that the form lacks; `questionsOf` leaves it out later.
  const idsOf = (names: readonly FieldName[]) => names.map((name) => fieldIds[name] ?? '');
  const groups = Object.entries(FieldMapper).map(([group, names]) => [group, idsOf(names)]);
  const fieldMapper: Groups = Object.fromEntries(groups);
  const { PersonalInfo, YourAddress, OtherDetails, BackgroundDetails, KYC, ClaimTax, FatcaCrs, Agreement } =
    fieldMapper;
  return {
    fieldIds,
    fieldMapper,
    defaultAnswers: defaultAnswersOf(questions),
    sectionWiseFields: [
      [...PersonalInfo, ...YourAddress, ...OtherDetails],
      [
        ...BackgroundDetails,
        ...idsOf(['SignatureImage']),
        ...KYC,
        ...idsOf(['IDNumber']),
        ...ClaimTax,
        ...FatcaCrs,
      ],
      idsOf(['NomineeQuestion']),
      Agreement,
    ],
    ...fetchOtherDetails(fieldIds),
  };
});

type Root = Parameters<typeof getFields>[0];

export const FieldSelectors = {
  getFieldIds: (state: Root) => getFields(state).fieldIds,
  getFieldMapper: (state: Root) => getFields(state).fieldMapper,
  getDefaultAnswer: (state: Root) => getFields(state).defaultAnswers,
  /** The ids of each of the four steps. */
  getSectionWiseFields: (state: Root) => getFields(state).sectionWiseFields,
  getOptionMapper: (state: Root) => getFields(state).optionMapper,
  getRegexValidation: (state: Root) => getFields(state).regexValidation,
  getRegexFailMessage: (state: Root) => getFields(state).regexFailMessage,
};

/** The questions with these ids, in the order of the ids. */
export const questionsOf = (ids: readonly string[], questions: Questions): QuestionInfo[] =>
  ids.flatMap((id) => (id && questions.find(({ queId }) => queId === id)) || []);

export function fetchFilterQuestionList(ids: readonly string[], questions: Questions, answers: AnswerMap) {
  const chosen = questionsOf(ids, questions);
  // A required question that depends on another counts only while `isParentChosen` accepts the
  // answers; the returned `questions` hold it either way.
  const required = chosen.filter((question) => question.isRequired && isParentChosen(question, answers));
  return { questions: chosen, requiredIds: required.map(({ fieldId }) => fieldId) };
}

interface Fields {
  fieldIds: FieldIds;
  fieldMapper: Groups;
}

/** The nominees that are asked for: each needs the one before. */
function openNominees({ fieldIds, fieldMapper }: Fields, answers: AnswerMap) {
  // The option is tested first: if the form lacks it and the gate has no answer, both would be
  // undefined and pass as equal.
  const isClosed = ({ gate, yes }: (typeof nominees)[number]) =>
    !fieldIds[yes] || answers[fieldIds[gate] ?? '']?.answer !== fieldIds[yes];
  // -1 means that no gate is closed and all three stay; given to `slice` as it is, it would cut
  // off the last one. Answers behind a closed gate remain in the map but no longer count.
  const end = nominees.findIndex(isClosed);
  // `nextId` is the gate of the following nominee, so that a 'no' there is sent as well; after the
  // third it is NomineeThreeDob. An unanswered share is 0, and a text that is no number becomes
  // NaN.
  return nominees.slice(0, end < 0 ? undefined : end).map(({ person }, index) => ({
    questionIds: [...fieldMapper[person], fieldIds[`${person}Minor`] ?? ''],
    nextId: fieldIds[nominees[index + 1]?.gate ?? 'NomineeThreeDob'] ?? '',
    share: Number(answers[fieldIds[`${person}Share`] ?? '']?.answer ?? 0),
  }));
}

/** Of a page and its nominees, the questions whose answers are still to be sent. */
export function fetchDynamicFieldIds(ids: readonly string[], answers: AnswerMap, fields: Fields): string[] {
  const more = openNominees(fields, answers).flatMap(({ questionIds, nextId }) => [...questionIds, nextId]);
  // An id without an entry in the answers is dropped here too, which also removes the empty ids of
  // names that the form lacks.
  return [...ids, ...more].filter((id) => answers[id]?.type === FieldOperationType.MODIFIED);
}

/** Whether a page needs nothing more. Nominees have to share the whole. */
export function isFormFilled(
  ids: readonly string[],
  answers: AnswerMap,
  questions: Questions,
  fields: Fields,
): boolean {
  // `every` is true for an empty list, so a page without required questions counts as filled.
  const isFilled = (list: readonly string[]) =>
    fetchFilterQuestionList(list, questions, answers).requiredIds.every((id) =>
      isAnswered(answers[id]?.answer),
    );
  const { NomineeQuestion, NominateNo } = fields.fieldIds;
  if (!NomineeQuestion || !ids.includes(NomineeQuestion)) return isFilled(ids);
  // Whoever names nobody is done, whatever shares were typed before.
  if (answers[NomineeQuestion]?.answer === NominateNo) return true;
  const open = openNominees(fields, answers);
  const total = open.reduce((sum, { share }) => sum + share, 0);
  // Without an answer to the question nobody is open, the sum is 0 and the page isn't filled. A
  // NaN share fails as well, since NaN never equals 100. `nextId` isn't checked, so whether to add
  // another nominee may stay unanswered.
  return total === 100 && isFilled(open.flatMap(({ questionIds }) => questionIds));
}
