import { type FieldIds, type FieldName, nominees } from './fieldNames';
import type { QuestionInfo } from './formRecord';

/** The questions about one nominee, and the one whose answer lets them show. */
export interface NomineeQuestions {
  group: (typeof nominees)[number]['person'];
  gate?: QuestionInfo;
  name?: QuestionInfo;
  relation?: QuestionInfo;
  share?: QuestionInfo;
  minor?: QuestionInfo;
  /** Asked of the third nominee only. */
  birthDate?: QuestionInfo;
}

export const nomineeQuestions = (questions: readonly QuestionInfo[], ids: FieldIds): NomineeQuestions[] =>
  nominees.map(({ gate, person }) => {
    const find = (name: FieldName) => questions.find(({ queId }) => queId && queId === ids[name]);
    return {
      group: person,
      gate: find(gate),
      name: find(`${person}Name`),
      relation: find(`${person}Relation`),
      share: find(`${person}Share`),
      minor: find(`${person}Minor`),
      birthDate: person === 'NomineeThree' ? find('NomineeThreeDob') : undefined,
    };
  });

/** The id of a question's option, by its system identifier. */
export const optionIdOf = (question: QuestionInfo | undefined, identifier: string) =>
  question?.questionOptions.find(({ systemIdentifier }) => systemIdentifier === identifier)?.optionId;
