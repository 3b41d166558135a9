import { StringConst } from '#/localization/texts';
import { dispatch, getStorage } from '#/services/store';
import { ToastHolder, ToastType } from '#/shell/toast';
import { erasedIds, FieldOperationType, isAnswered, isFileAnswer } from './answerEntries';
import { deleteAnswer, deletionsEnded } from './answering';
import type { QuestionInfo } from './formRecord';
import { OnboardingActions } from './onboardingSlice';
import { openQuestions } from './pageChecks';
import { type BatchedAnswer, SubmitAnswerModel, SubmitMultipleAnswerModel } from './requests';

const sayThatItFailed = () =>
  ToastHolder.toastMessage({ type: ToastType.fail, message: StringConst.ApiError.somethingWentWrong });

/** Takes back at the service what the person has erased, on whatever page it stood. */
async function deleteErased(): Promise<boolean> {
  const { savedIds = [], answerData = {} } = getStorage()?.onboarding ?? {};
  const outcomes = await Promise.all(erasedIds(savedIds, answerData).map(deleteAnswer));
  // Those that were under way before matter too: they could take a new answer with them.
  await deletionsEnded();
  return outcomes.every(OnboardingActions.deleteAnswerRequest.fulfilled.match);
}

/**
 * Sends what has changed on a page, and gives whether the service has taken all of it. What it refuses stands under the
 * question.
 */
export async function savePage(questions: readonly QuestionInfo[]): Promise<boolean> {
  // A deletion that fails says so itself.
  if (!(await deleteErased())) return false;
  const { answerData = {}, answeredApplication } = getStorage()?.onboarding ?? {};
  const changed = openQuestions(questions, answerData).flatMap(({ queId = '' }) => {
    const { answer, type } = answerData[queId] ?? {};
    return type === FieldOperationType.MODIFIED && isAnswered(answer) ? [{ id: queId, answer }] : [];
  });
  if (!changed.length) return true;

  dispatch(OnboardingActions.startSubmitAnswer(changed.length));
  const batch: BatchedAnswer[] = [];
  for (const { id, answer } of changed) {
    if (!isFileAnswer(answer)) batch.push({ question_id: id, data: answer });
    else {
      const request = SubmitAnswerModel.getObject(answeredApplication, id, answer);
      await dispatch(OnboardingActions.submitAnswerFileRequest(request));
    }
  }
  if (batch.length) {
    const request = SubmitMultipleAnswerModel.getObject(answeredApplication, batch);
    await dispatch(OnboardingActions.submitMultipleAnswerRequest(request));
  }

  const { isSubmitSuccess, failedSubmittedAnswerData = {} } = getStorage()?.onboarding ?? {};
  if (isSubmitSuccess) return true;
  dispatch(OnboardingActions.endSubmitAnswer());
  if (!Object.values(failedSubmittedAnswerData).some((messages) => messages?.length)) sayThatItFailed();
  return false;
}
