import type { QuestionInfo } from './formRecord';

type Questions = readonly QuestionInfo[];

const NOMINATION = 'application.tod';
const HEIR = `${NOMINATION}.beneficiary`;

/** The questions about one nominee, and the one whose answer lets them show. */
export interface NomineeQuestions {
  gate?: QuestionInfo;
  name?: QuestionInfo;
  relation?: QuestionInfo;
  share?: QuestionInfo;
  minor?: QuestionInfo;
  /** Asked of the third nominee only. */
  birthDate?: QuestionInfo;
}

const gates = [`${NOMINATION}.opt-in`, `${HEIR}.2.add`, `${HEIR}.3.add`];

/** Finds the questions about each nominee. Name and share of all are called as those of the first. */
export const nomineeQuestions = (questions: Questions): NomineeQuestions[] =>
  gates.map((gate, index) => {
    const number = index + 1;
    const find = (identifier: string, parent = gate) =>
      questions.find(
        ({ systemIdentifier, parentIdentifier }) =>
          systemIdentifier === identifier && parentIdentifier === parent,
      );
    return {
      gate: questions.find(({ systemIdentifier }) => systemIdentifier === gate),
      name: find(`${HEIR}.1.name.legal`),
      relation: find(`${HEIR}.${number}.relationship`),
      share: find(`${HEIR}.1.share-percent`),
      minor: find(`${HEIR}.${number}.is-minor`),
      birthDate:
        number === 3
          ? questions.find(({ systemIdentifier }) => systemIdentifier === `${HEIR}.3.dob`)
          : undefined,
    };
  });

/** The id of a question's option, by its system identifier. */
export const optionIdOf = (question: QuestionInfo | undefined, identifier: string) =>
  question?.questionOptions.find(({ systemIdentifier }) => systemIdentifier === identifier)?.optionId;
