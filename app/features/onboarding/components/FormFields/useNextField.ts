import type { QuestionInfo } from '#/features/onboarding/state/formRecord';
import { OnboardingSelectors } from '#/features/onboarding/state/onboardingSelectors';
import { isComplete, isOneOfTwoIdentityTypes, isVisible } from '#/features/onboarding/state/questionRules';
import { getStorage } from '#/services/store';
import { CLOSING_KEYBOARD, type useFieldFocus } from './useFieldFocus';

interface Params {
  questionList: readonly QuestionInfo[];
  focus: ReturnType<typeof useFieldFocus>;
  onNavigateNext?: (questionId: string) => void;
}

/** Leads on from a question that has just been answered, to the next one that has to be. */
export function useNextField({ questionList, focus, onNavigateNext }: Params) {
  return (question: QuestionInfo, optionId?: string) => {
    const state = getStorage();
    if (!state) return;
    const answers = OnboardingSelectors.getAnswerData(state);
    const signName = OnboardingSelectors.getSignName(state);
    const { queId = '' } = question;
    const gaps = questionList.filter(
      (other) =>
        other.isRequired && isVisible(other, answers, questionList) && !isComplete(other, answers, signName),
    );

    const isIdentity = optionId && isOneOfTwoIdentityTypes(question, questionList);
    const below = isIdentity && gaps.find(({ parentQuestionId }) => parentQuestionId === queId);
    if (below) {
      setTimeout(() => requestAnimationFrame(() => focus.focusField(below, queId)), CLOSING_KEYBOARD);
      return;
    }
    if (onNavigateNext) {
      onNavigateNext(queId);
      return;
    }
    const next = gaps.find((other) => questionList.indexOf(other) > questionList.indexOf(question));
    if (next) focus.focusField(next, queId);
    else focus.rest(queId);
  };
}
