/*
 * Gathers the answers, the questions and the state of sending for the open form from the store
 * into one object. Along with them go the helpers for groups of questions, two of them already
 * bound to the form's field ids and mapping, so that callers pass just ids, answers and questions.
 */
import type { AnswerMap } from '#/features/onboarding/state/answerEntries';
import {
  FieldSelectors,
  fetchDynamicFieldIds,
  fetchFilterQuestionList,
  isFormFilled,
} from '#/features/onboarding/state/fieldGroups';
import type { QuestionInfo } from '#/features/onboarding/state/formRecord';
import { OnboardingSelectors } from '#/features/onboarding/state/onboardingSelectors';
import { useAppSelector } from '#/services/store';

/** The answers of the open form, by groups of questions. Whatever uses it is drawn again at every letter. */
export function useQuestionList() {
  const { appId, formId, appUid } = useAppSelector(OnboardingSelectors.getActiveApplication);
  const fieldIds = useAppSelector(FieldSelectors.getFieldIds);
  const fieldMapper = useAppSelector(FieldSelectors.getFieldMapper);
  // Made anew at each render, and so are the two functions that use it below. In a dependency list
  // they would count as changed every time.
  const fields = { fieldIds, fieldMapper };
  return {
    answerData: useAppSelector(OnboardingSelectors.getAnswerData),
    questionList: useAppSelector(OnboardingSelectors.getQuestionList),
    failedAnswer: useAppSelector(OnboardingSelectors.getFailedAnswer),
    submitLoading: useAppSelector(OnboardingSelectors.getSubmitLoading),
    activeApplicationId: appId,
    formId,
    uid: appUid,
    fetchFilterQuestionList,
    // Carries the fields of this render; a caller that keeps the function for later goes on with
    // those.
    fetchDynamicFieldIds: (ids: readonly string[], answers: AnswerMap) =>
      fetchDynamicFieldIds(ids, answers, fields),
    isFormFilled: (ids: readonly string[], answers: AnswerMap, questions: readonly QuestionInfo[]) =>
      isFormFilled(ids, answers, questions, fields),
  };
}
