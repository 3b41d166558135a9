import { useAppSelector } from '#/services/store';
import { FieldOperationType } from './answerEntries';
import type { QuestionInfo } from './formRecord';
import { OnboardingSelectors } from './onboardingSelectors';

/** What a question's field shows. It is drawn again for this question only, whatever is typed elsewhere. */
export function useAnswer({ queId = '' }: QuestionInfo) {
  const entry = useAppSelector((state) => OnboardingSelectors.getAnswerData(state)[queId]);
  const messages = useAppSelector((state) => OnboardingSelectors.getFailedAnswer(state)[queId]);
  const documented = useAppSelector((state) => OnboardingSelectors.getDocumentAnswers(state)[queId]);
  const apiError = messages?.join('\n') || undefined;
  return {
    value: entry?.answer ?? '',
    type: entry?.type ?? FieldOperationType.SAVED,
    apiError,
    /** The person's documents say so. What the service refuses, though, may be put right. */
    disabled: Boolean(documented && !apiError && entry?.answer === documented.answer),
  };
}
