import { createSelector } from '@reduxjs/toolkit';
import { ApplicationInfo } from './applicationAnswers';
import { answersOfDocuments } from './formAnswers';
import type { QuestionInfo } from './formRecord';
import type { OnboardingState } from './onboardingSlice';
import type { Country } from './places';
import { dependantsOf } from './questionRules';
import type { Branch, IdName, QuestionTypeInfo } from './references';

type Root = { onboarding: OnboardingState };

/** What a person waits for while it is under way. */
const waitedFor = [
  'branches',
  'ruleSets',
  'documentTypes',
  'questionTypes',
  'form',
  'applications',
  'application',
  'creation',
  'download',
  'consent',
  'documents',
] as const;

// One and the same list whenever there is nothing, or its readers would draw without end.
const none: never[] = [];

/** Each follows its own field, so that typing rebuilds none of the lists. */
export const OnboardingSelectors = {
  getOnboarding: ({ onboarding }: Root) => onboarding,
  getLoading: ({ onboarding }: Root) => waitedFor.some((field) => onboarding.running[field]),
  getSubmitLoading: ({ onboarding }: Root) => onboarding.submitLoading,
  isSubmitSuccess: ({ onboarding }: Root) => onboarding.isSubmitSuccess,
  getSubmitFormLoading: ({ onboarding }: Root) => onboarding.submitFormLoading,
  isFormSubmitSuccess: ({ onboarding }: Root) => onboarding.isFormSubmitSuccess,
  getSubmitError: ({ onboarding }: Root) => onboarding.submitError,

  getBranchList: ({ onboarding }: Root): readonly Branch[] => onboarding.branchList ?? none,
  getCountries: ({ onboarding }: Root): readonly Country[] => onboarding.countryList ?? none,
  getRuleSetList: ({ onboarding }: Root): readonly IdName[] => onboarding.ruleSetList ?? none,
  getDocTypeList: ({ onboarding }: Root): readonly IdName[] => onboarding.docTypeList ?? none,
  getQuestionTypeList: ({ onboarding }: Root): readonly QuestionTypeInfo[] =>
    onboarding.questionTypeList ?? none,

  getApplicationList: createSelector(
    ({ onboarding }: Root) => onboarding.applicationList,
    (list) => ApplicationInfo.withInitList(list),
  ),
  /** Read anew, an application loses which questions its documents answer; the answer of the call still knows. */
  getActiveApplication: createSelector(
    ({ onboarding }: Root) => onboarding.activeApplication,
    (application) => ApplicationInfo.withInit(application),
  ),
  getForm: ({ onboarding }: Root) => onboarding.form,
  getQuestionList: ({ onboarding }: Root): readonly QuestionInfo[] => onboarding.questionList ?? none,

  /** The questions under each question. */
  getDependants: createSelector(
    ({ onboarding }: Root) => onboarding.questionList,
    (list) => dependantsOf(list ?? none),
  ),

  getAnswerData: ({ onboarding }: Root) => onboarding.answerData,
  getSavedIds: ({ onboarding }: Root) => onboarding.savedIds,
  getFailedAnswer: ({ onboarding }: Root) => onboarding.failedSubmittedAnswerData,
  getSignName: ({ onboarding }: Root) => onboarding.signName,

  getDigiLockerDocuments: ({ onboarding }: Root) => onboarding.digiLockerDocuments,
  /** What the person's documents say, by question. */
  getDocumentAnswers: createSelector(
    ({ onboarding }: Root) => onboarding.digiLockerFlow,
    ({ onboarding }: Root) => onboarding.digiLockerDocuments,
    ({ onboarding }: Root) => onboarding.questionList,
    (digiLockerFlow, digiLockerDocuments, questionList) =>
      answersOfDocuments({ digiLockerFlow, digiLockerDocuments, questionList }),
  ),
  getDigiLockerFlow: ({ onboarding }: Root) => onboarding.digiLockerFlow,
  getCurrentAuthUser: ({ onboarding }: Root) => onboarding.currentAuthUser,
  getDownloadApplicationLoading: ({ onboarding }: Root) => onboarding.isDownloadApplicationLoading,
  getGenerateW8BENLoading: ({ onboarding }: Root) => Boolean(onboarding.running.w8Ben),
  getShowW8Option: ({ onboarding }: Root) => onboarding.showW8Option,
};
