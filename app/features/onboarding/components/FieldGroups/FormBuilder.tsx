/*
 * Looks up the ids of a group in the store, turns them into questions and has FormFields draw
 * them.
 */
import type { ComponentProps } from 'react';
import { FormFields } from '#/features/onboarding/components/FormFields/FormFields';
import { FieldSelectors, questionsOf } from '#/features/onboarding/state/fieldGroups';
import type { FieldGroup } from '#/features/onboarding/state/fieldNames';
import { OnboardingSelectors } from '#/features/onboarding/state/onboardingSelectors';
import { useAppSelector } from '#/services/store';

/**
 * Takes whatever FormFields takes, such as showLabel, except the list of questions, which is
 * worked out here from the group's name.
 */
interface FormBuilderProps extends Omit<ComponentProps<typeof FormFields>, 'questionList'> {
  formName: FieldGroup;
}

/** The questions of a group, wherever they stand in the form. */
export function FormBuilder({ formName, ...props }: FormBuilderProps) {
  // The ids come from the store, so the fields follow when the mapping or the questions change.
  const ids = useAppSelector(FieldSelectors.getFieldMapper)[formName];
  const questions = useAppSelector(OnboardingSelectors.getQuestionList);
  return <FormFields {...props} questionList={questionsOf(ids, questions)} />;
}
