import { type Ref, type RefObject, useImperativeHandle } from 'react';
import { type ScrollView, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { saveAgreements, saveAgreementText } from '#/features/onboarding/state/agreementDocuments';
import type { AnswerMap } from '#/features/onboarding/state/answerEntries';
import type { QuestionInfo } from '#/features/onboarding/state/formRecord';
import { OnboardingSelectors } from '#/features/onboarding/state/onboardingSelectors';
import { isVisible } from '#/features/onboarding/state/questionRules';
import { useAppSelector } from '#/services/store';
import { isDeepEqual } from '#/shell/deepEqual';
import { FullScreenIndicatorHolder } from '#/shell/indicator';
import { scale } from '#/shell/theme';
import { Question } from './Question';
import { useFieldFocus } from './useFieldFocus';
import { useNextField } from './useNextField';

export interface FormFieldsHandle {
  /** Saves a document of what each question says. */
  downloadAllDocuments: () => Promise<void>;
  /** Leads the person to a question. */
  focusField: (questionId: string) => void;
  scrollField: (questionId: string) => void;
}

interface FormFieldsProps {
  ref?: Ref<FormFieldsHandle>;
  questionList: readonly QuestionInfo[];
  containerStyle?: StyleProp<ViewStyle>;
  /** Puts the questions above their fields, not into them. */
  showLabel?: boolean;
  highlightedQuestionId?: string;
  /** Leads on from a finished question, across sections; without it, the next gap of this list is looked for. */
  onNavigateNext?: (questionId: string) => void;
  /** What the form scrolls in. */
  scrollRef?: RefObject<ScrollView | null>;
}

const isAgreement = ({ isAgreementType }: QuestionInfo) => isAgreementType;

/** The questions that have a field of their own: all agreements share that of the first. */
function shownIds(questions: readonly QuestionInfo[], answers: AnswerMap) {
  const first = questions.find(isAgreement);
  return questions
    .filter((question) => !question.isAgreementType || question === first)
    .filter((question) => isVisible(question, answers, questions))
    .map(({ queId }) => queId);
}

/** The questions of a section. They read and write their answers themselves. */
export function FormFields({
  ref,
  questionList,
  containerStyle,
  showLabel = false,
  highlightedQuestionId,
  onNavigateNext,
  scrollRef,
}: FormFieldsProps) {
  const shown = useAppSelector(
    (state) => shownIds(questionList, OnboardingSelectors.getAnswerData(state)),
    isDeepEqual,
  );
  const focus = useFieldFocus(scrollRef);
  const moveOn = useNextField({ questionList, focus, onNavigateNext });
  useImperativeHandle(ref, () => ({
    downloadAllDocuments: async () => {
      FullScreenIndicatorHolder.show();
      await saveAgreements(questionList, saveAgreementText);
      FullScreenIndicatorHolder.hide();
    },
    focusField: (questionId) => {
      const question = questionList.find(({ queId }) => queId === questionId);
      const field = question?.isAgreementType ? questionList.find(isAgreement) : question;
      if (field) focus.focusField(field);
    },
    scrollField: focus.scrollField,
  }));

  return (
    <View style={[styles.fields, containerStyle]}>
      {questionList
        .filter(({ queId }) => shown.includes(queId))
        .map((question) => (
          <Question
            key={question.queId}
            question={question}
            siblings={questionList}
            showLabel={showLabel}
            isHighlighted={question.queId === highlightedQuestionId}
            frameRef={focus.frameRef(question.queId ?? '')}
            inputRef={focus.inputRef(question.queId ?? '')}
            onAdvance={moveOn}
          />
        ))}
    </View>
  );
}

const styles = StyleSheet.create({ fields: { gap: scale(24), paddingTop: scale(10) } });
