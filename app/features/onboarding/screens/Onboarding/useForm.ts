import { useEffect } from 'react';
import { OnboardingSelectors } from '#/features/onboarding/state/onboardingSelectors';
import { OnboardingActions } from '#/features/onboarding/state/onboardingSlice';
import { FORM_RELATIONS } from '#/features/onboarding/state/relations';
import { IdFormModel } from '#/features/onboarding/state/requests';
import { dispatch, useAppSelector } from '#/services/store';
import { acrossGaps } from '#/shell/connection';

const loadCountries = () =>
  acrossGaps(() => dispatch(OnboardingActions.getCountryRequest()).unwrap()).catch(() => undefined);

async function loadForm(formId: string) {
  loadCountries();
  const request = IdFormModel.getObject(FORM_RELATIONS, '', formId);
  await acrossGaps(() => dispatch(OnboardingActions.formListRequest(request)).unwrap()).catch(
    () => undefined,
  );
}

/** The form of the open application, loaded whenever the one that is held is outdated. */
export function useForm() {
  const { formId } = useAppSelector(OnboardingSelectors.getActiveApplication);
  const form = useAppSelector(OnboardingSelectors.getForm);
  const isDue = useAppSelector(({ onboarding }) => onboarding.isFormDue);
  const isRunning = useAppSelector(({ onboarding }) => Boolean(onboarding.running.form));
  const hasFailed = useAppSelector(({ onboarding }) => Boolean(onboarding.failed?.form));
  // Without them some questions can't be answered.
  const lacksCountries = useAppSelector(
    ({ onboarding }) => !onboarding.countryList && Boolean(onboarding.failed?.countries),
  );
  useEffect(() => {
    if (formId && isDue) loadForm(formId);
  }, [formId, isDue]);

  const formPages = form?.formPages ?? [];
  const isEmpty = !isRunning && (hasFailed || (form !== undefined && !formPages.length));
  const loadAgain = isEmpty ? () => loadForm(formId ?? '') : lacksCountries ? loadCountries : undefined;
  return {
    formPages,
    pageNames: form?.pageNames ?? [],
    /** Asks again for what hasn't come; nothing while all is there, or may still come. */
    retry: formId ? loadAgain : undefined,
  };
}
