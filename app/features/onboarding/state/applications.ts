import { AuthActions } from '#/features/signin/state/authSlice';
import { clearAuthTokens, currentSession } from '#/services/session';
import { dispatch } from '#/services/store';
import { acrossGaps } from '#/shell/connection';
import { navigateWithReset } from '#/shell/navigation';
import { AppRoute } from '#/shell/routes';
import type { ApplicationInfo } from './applicationAnswers';
import {
  ZID_APPLICATION_CLOSED_STATUSES,
  ZID_APPLICATION_COMPLETED_STATUSES,
  ZID_APPLICATION_CUSTODIAN_COMPLETE_STATUSES,
  ZID_APPLICATION_IN_PROGRESS_STATUSES,
  ZID_APPLICATION_REJECTED_STATUSES,
  ZID_APPLICATION_UNDER_REVIEW_STATUSES,
} from './applicationStatuses';
import { OnboardingActions } from './onboardingSlice';

const working = [
  ...ZID_APPLICATION_UNDER_REVIEW_STATUSES,
  ...ZID_APPLICATION_REJECTED_STATUSES,
  ...ZID_APPLICATION_COMPLETED_STATUSES,
  ...ZID_APPLICATION_IN_PROGRESS_STATUSES,
];

/** The person's applications; a list that can't be loaded ends the session. */
async function loadApplications(): Promise<ApplicationInfo[]> {
  const session = currentSession();
  const load = async () => {
    if (session !== currentSession()) throw new Error('Nobody asks any more');
    return dispatch(OnboardingActions.applicationListRequest()).unwrap();
  };
  try {
    const { response } = await acrossGaps(load);
    return response.isSuccess ? response.getData : [];
  } catch {
    if (session === currentSession()) clearAuthTokens();
    return [];
  }
}

/** Where the person's applications stand, the oldest first. */
export async function checkWorkingApplication() {
  const applications = await loadApplications();
  const idsOf = (statuses: readonly string[]) =>
    applications.filter(({ appStatus }) => statuses.includes(appStatus)).map(({ appId }) => Number(appId));
  const inProgressApplicationIds = idsOf(working);
  const closedApplicationIds = idsOf(ZID_APPLICATION_CLOSED_STATUSES);
  const custodianCompleteApplicationIds = idsOf(ZID_APPLICATION_CUSTODIAN_COMPLETE_STATUSES);
  return {
    isInProgressFlow: inProgressApplicationIds.length > 0,
    isClosed: inProgressApplicationIds.length === 0 && closedApplicationIds.length > 0,
    isCustodianComplete: custodianCompleteApplicationIds.length > 0,
    inProgressApplicationIds,
    closedApplicationIds,
    custodianCompleteApplicationIds,
  };
}

/** Takes a person who can't trade yet to the questionnaire. */
export async function checkExistingApplication() {
  const session = currentSession();
  dispatch(AuthActions.setLoader(true));
  await checkWorkingApplication();
  if (session !== currentSession()) return;
  dispatch(AuthActions.setLoader(false));
  navigateWithReset(AppRoute.AUTH, AppRoute.ONBOARDING);
}

/** Loads the applications behind a person who trades, and who can do without. */
export const signW8BEN = () => void dispatch(OnboardingActions.applicationListRequest());
