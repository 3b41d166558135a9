import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { Keyboard } from 'react-native';
import type { FormPage, QuestionInfo } from '#/features/onboarding/state/formRecord';
import { OnboardingSelectors } from '#/features/onboarding/state/onboardingSelectors';
import { isComplete, isVisible } from '#/features/onboarding/state/questionRules';
import { signaturesDrawn } from '#/features/onboarding/state/signatures';
import { getStorage, useAppSelector } from '#/services/store';
import type { FormFieldsHandle } from './FormFields/FormFields';

/** A question, and the section of the page in which it stands. */
interface Place {
  section: number;
  question: QuestionInfo;
}

/** An opened section is laid out before anything in it takes the cursor. */
const OPENING = 80;
const CLOSING_KEYBOARD = 180;
const CLOSED = -1;

/** What the person sees of a page, and what of it still needs an answer, as things stand now. */
function readPage(page?: FormPage) {
  const state = getStorage();
  if (!state || !page) return { visible: [], gaps: [], failed: [] };
  const answers = OnboardingSelectors.getAnswerData(state);
  const signName = OnboardingSelectors.getSignName(state);
  const messages = OnboardingSelectors.getFailedAnswer(state);
  const visible: Place[] = page.formSectionList.flatMap(({ questionList }, section) =>
    questionList
      .filter((question) => isVisible(question, answers, questionList))
      .map((question) => ({ section, question })),
  );
  return {
    visible,
    gaps: visible.filter(({ question }) => question.isRequired && !isComplete(question, answers, signName)),
    failed: visible.filter(({ question }) => messages[question.queId ?? '']),
  };
}

interface Params {
  page?: FormPage;
  errorFocusSignal: number;
  onSectionChange?: () => void;
}

/** Keeps one section of a page open, and leads the person from gap to gap. */
export function useSections({ page, errorFocusSignal, onSectionChange }: Params) {
  const [openSection, setOpenSection] = useState(0);
  const [highlighted, setHighlighted] = useState<Place>();
  const handles = useRef(new Map<number, FormFieldsHandle>());

  const goTo = async (place: Place) => {
    const { section, question } = place;
    if (section !== openSection) await signaturesDrawn();
    const focus = () =>
      requestAnimationFrame(() => handles.current.get(section)?.focusField(question.queId ?? ''));
    setOpenSection(section);
    setHighlighted(place);
    if (section === openSection) focus();
    else setTimeout(focus, OPENING);
  };

  const enter = useEffectEvent(() => {
    const [gap] = readPage(page).gaps;
    if (gap) {
      goTo(gap);
      return;
    }
    setOpenSection(0);
    setHighlighted(undefined);
  });
  const pageName = page?.pageName;
  // biome-ignore lint/correctness/useExhaustiveDependencies: a page is entered when its name changes
  useEffect(() => void enter(), [pageName]);

  const showFailure = useEffectEvent(() => {
    const [failed] = readPage(page).failed;
    if (failed) goTo(failed);
  });
  useEffect(() => {
    if (errorFocusSignal) showFailure();
  }, [errorFocusSignal]);

  const tellChange = useEffectEvent(() => onSectionChange?.());
  // biome-ignore lint/correctness/useExhaustiveDependencies: told of every change
  useEffect(() => tellChange(), [openSection]);

  return {
    openSection,
    highlightedSection: highlighted?.section,
    highlightedQuestionId: highlighted?.question.queId,
    /** Takes the fields of a section while they are shown. */
    handleRef: (section: number) => (handle: FormFieldsHandle | null) => {
      if (handle) handles.current.set(section, handle);
      else handles.current.delete(section);
    },
    onHeaderPress: async (section: number) => {
      await signaturesDrawn();
      const isOpen = section === openSection;
      setOpenSection(isOpen ? CLOSED : section);
      setHighlighted(isOpen ? undefined : readPage(page).gaps.find((gap) => gap.section === section));
    },
    /** Leads on from a finished question: back to what was passed over, else to the next gap. */
    onNavigateNext: (questionId: string) => {
      const { gaps, visible } = readPage(page);
      const finished = visible.find(({ question }) => question.queId === questionId);
      const next = gaps.find(({ question }) => question.queId !== questionId);
      if (next) return goTo(next);
      setHighlighted(undefined);
      Keyboard.dismiss();
      if (finished)
        setTimeout(() => handles.current.get(finished.section)?.scrollField(questionId), CLOSING_KEYBOARD);
    },
  };
}

/** Whether something is wrong with an answer of these questions, seen or not. */
export const useHasFailed = (questions: readonly QuestionInfo[]) =>
  useAppSelector((state) => {
    const messages = OnboardingSelectors.getFailedAnswer(state);
    return questions.some(({ queId = '' }) => messages[queId]);
  });
