/*
 * Keeps the list of nominees for the screen in step with their answers in the store. Each nominee
 * has a set of questions, and the length of the list points to the set that is being entered.
 * Saving checks the share and adds to the list; adding opens the next set; removing takes the last
 * set back, at the service too if it was saved. Answers already held by the service fill the list
 * once, when the person is first found to be nominating.
 */
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { FieldOperationType } from '#/features/onboarding/state/answerEntries';
import { answerQuestion, deleteAnswer } from '#/features/onboarding/state/answering';
import { FieldSelectors } from '#/features/onboarding/state/fieldGroups';
import type { QuestionInfo } from '#/features/onboarding/state/formRecord';
import { FORM_BY_DEFAULT_SELECTED_VALUES_IDS } from '#/features/onboarding/state/identifiers';
import { type NomineeQuestions, nomineeQuestions, optionIdOf } from '#/features/onboarding/state/nominees';
import { OnboardingSelectors } from '#/features/onboarding/state/onboardingSelectors';
import { OnboardingActions } from '#/features/onboarding/state/onboardingSlice';
import { SubmitAnswerModel } from '#/features/onboarding/state/requests';
import { StringConst } from '#/localization/texts';
import { dispatch, getStorage, useAppSelector } from '#/services/store';
import { formatString } from '#/shell/text';

const { NO, YES } = FORM_BY_DEFAULT_SELECTED_VALUES_IDS;

export interface Nominee {
  name: string;
  relation: string;
  share: string;
}

const MOST = 3;
/** The last nominee is seen to go before the form for the next one takes their place. */
const GOING = 400;

/**
 * Reads the store at the moment of the call, so handlers see the latest letter without the hook
 * following each answer.
 */
const entryOf = (question?: QuestionInfo) => getStorage()?.onboarding.answerData[question?.queId ?? ''];
const textOf = (question?: QuestionInfo) => String(entryOf(question)?.answer ?? '');
const isSaved = (question?: QuestionInfo) => entryOf(question)?.type === FieldOperationType.SAVED;

const read = ({ name, relation, share }: NomineeQuestions): Nominee => ({
  name: textOf(name),
  relation: relation?.questionOptions.find(({ optionId }) => optionId === textOf(relation))?.label ?? '',
  share: textOf(share),
});

const choose = (question: QuestionInfo | undefined, option: string) => {
  if (question) answerQuestion(question, optionIdOf(question, option));
};

/** Takes a nominee's answers back, at the service first if it holds them, and says that there is none in their place. */
async function forget(nominee: NomineeQuestions, isFirst: boolean) {
  const { gate, name, relation, share, minor, birthDate } = nominee;
  const questions = [name, relation, share, minor, birthDate].filter((question) => question !== undefined);
  // A first nominee counts as saved by the name, a later one by the answer that onSavePress gives
  // for `minor`.
  if (!isSaved(isFirst ? name : minor)) {
    // Nothing is at the service yet. The first nominee's answers are blanked, as their gate is the
    // choice to nominate itself and has to stand; for a later one the gate is turned to no.
    if (isFirst) for (const question of questions) answerQuestion(question, '');
    else choose(gate, NO);
    return;
  }
  // A later nominee's gate is deleted along with the rest and then answered anew below.
  const asked = isFirst || !gate ? questions : [...questions, gate];
  // The new no is sent after the deletions are done; if one of them rejects, it isn't sent.
  await Promise.all(asked.map(({ queId }) => deleteAnswer(queId)));
  if (isFirst || !gate) return;
  // The store learns of the no here, and the service through the request below.
  choose(gate, NO);
  const { activeApplication } = getStorage()?.onboarding ?? {};
  const answer = SubmitAnswerModel.getObject(activeApplication?.appId, gate.queId, optionIdOf(gate, NO));
  await dispatch(OnboardingActions.submitAnswerRequest(answer));
}

/** Up to three people who are to receive the account, entered one after the other. */
export function useNominees() {
  const questions = nomineeQuestions(
    useAppSelector(OnboardingSelectors.getQuestionList),
    useAppSelector(FieldSelectors.getFieldIds),
  );
  const gate = questions[0]?.gate;
  const chosen = useAppSelector(
    (state) => OnboardingSelectors.getAnswerData(state)[gate?.queId ?? '']?.answer,
  );
  // The first test keeps a missing answer from matching an option that can't be found.
  const isNominating = chosen !== undefined && chosen === optionIdOf(gate, 'nominate');
  const [nominees, setNominees] = useState<Nominee[]>([]);
  const [isEntryShown, setEntryShown] = useState(true);
  // A ref, as changing it needn't draw anything. Once it is false, going from no back to yes
  // starts with an empty list instead of the saved one.
  const isSavedDue = useRef(true);

  // Sees the questions of the latest render, while the effect below depends on isNominating alone.
  const begin = useEffectEvent(() => {
    if (!isSavedDue.current) return;
    isSavedDue.current = false;
    const saved = questions.filter(({ name }) => isSaved(name)).map(read);
    setNominees(saved);
    // With saved nominees the list comes first, otherwise the empty form.
    setEntryShown(!saved.length);
  });
  useEffect(() => {
    if (isNominating) return begin();
    setNominees([]);
    setEntryShown(true);
  }, [isNominating]);

  // With one nominee in the list this is the set at index 1, the second one's.
  const current = questions[nominees.length];
  // What is left of 100: with shares of '60' and '30' it is 10, with no nominees 100.
  const remaining = nominees.reduce((rest, { share }) => rest - Number(share), 100);
  const refuse = (error: string) =>
    dispatch(OnboardingActions.updatedUIErrorForField({ field: current?.share?.queId ?? '', error }));

  return {
    gate,
    chosen,
    isNominating,
    nominees,
    /** The questions of the nominee that is being entered. */
    entry: isNominating && isEntryShown ? current?.group : undefined,
    canAdd: nominees.length < MOST && remaining > 0,
    updateNomineeFlag: (optionId = optionIdOf(gate, 'nominate')) => {
      if (gate) answerQuestion(gate, optionId);
    },
    onSavePress: () => {
      if (!current) return;
      const { YupError } = StringConst;
      // A share without an answer becomes NaN and is refused, where a comparison with NaN would
      // let it through.
      const share = Number(entryOf(current.share)?.answer ?? Number.NaN);
      if (Number.isNaN(share)) return refuse(YupError.invalidShare);
      // The limit itself is allowed: with 40 left, 40 passes and 41 is refused.
      if (share > remaining) return refuse(formatString(YupError.shareTooLarge, { most: remaining }));
      setNominees([...nominees, read(current)]);
      choose(current.minor, NO);
      // No further nominee is assumed until onAddMore says yes. After the last set there is no
      // next gate, and choose does nothing.
      choose(questions[nominees.length + 1]?.gate, NO);
      setEntryShown(false);
    },
    onAddMore: () => {
      // The list has grown since the last save, so `current` is already the next nominee's set.
      choose(current?.gate, YES);
      setEntryShown(true);
    },
    /** Only the last one can go. */
    onRemoveNominee: (index: number) => {
      const removed = questions[index];
      if (removed) forget(removed, index === 0);
      // Works on the list as it is when it runs, which matters for the delayed call. Index 1 keeps
      // the first entry, index 0 none.
      const leave = () => setNominees((list) => list.slice(0, index));
      // The list stays in view for a later nominee, so the row can go at once; the first one's row
      // waits, because the form replaces the whole list.
      if (index > 0) return leave();
      setTimeout(() => {
        leave();
        setEntryShown(true);
      }, GOING);
    },
  };
}
