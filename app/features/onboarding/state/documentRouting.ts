import { currentSession } from '#/services/session';
import { dispatch, getStorage } from '#/services/store';
import { acrossGaps } from '#/shell/connection';
import { buildDeepLink, DeepLink } from '#/shell/deepLinks';
import { openOutside } from '#/shell/externalLinks';
import { navigateWithReset } from '#/shell/navigation';
import { AppRoute } from '#/shell/routes';
import { deleteAnswer } from './answering';
import { areDocumentsUsed, isAnsweredBy, isDocumentedBy } from './answerSets';
import type { ApplicationInfo } from './applicationAnswers';
import { awaitConsent, awaitsConsent, endConsent } from './consent';
import { DIGILOCKER_STATUS, type FetchDigiLockerDocumentsResponse } from './digilocker';
import { DOCUMENT_CHECK_IDS } from './identifiers';
import { OnboardingActions } from './onboardingSlice';
import { DETAIL_RELATIONS } from './relations';
import { DigilockerInitModel, FetchDigiLockerDocumentsModel, IdFormModel } from './requests';

const { PENDING, VERIFIED, UNVERIFIED, INPROCESS, RETRY } = DIGILOCKER_STATUS;

/** Opens the questionnaire, with or without what the person's documents answer. */
export function openQuestionnaire(usesDocuments: boolean) {
  endConsent();
  dispatch(OnboardingActions.setDigiLockerFlow(usesDocuments));
  navigateWithReset(AppRoute.AUTH, AppRoute.ONBOARDING);
}

/** Makes an application the open one, as the service holds it. */
export async function loadApplication(id: string): Promise<ApplicationInfo> {
  const request = IdFormModel.getObject(DETAIL_RELATIONS, id);
  return (await dispatch(OnboardingActions.singleApplicationDetailRequest(request)).unwrap()).response
    .getData;
}

/**
 * How far the service has come with the documents. Without an answer the person fills everything in by hand, if they
 * still wait for one.
 */
export async function fetchDocuments(
  appId: string | undefined,
  isWanted: () => boolean,
): Promise<FetchDigiLockerDocumentsResponse | undefined> {
  const request = FetchDigiLockerDocumentsModel.getObject(appId);
  const fetched = await acrossGaps(async () => {
    if (!isWanted()) return undefined;
    return dispatch(OnboardingActions.fetchDigiLockerDocuments(request)).unwrap();
  }).catch(() => undefined);
  if (!isWanted()) return undefined;
  if (!fetched) openQuestionnaire(false);
  return fetched?.response;
}

const identityDocuments = new Set<string>(Object.values(DOCUMENT_CHECK_IDS));

/** Leads on from an application that the person's documents can help to fill in. */
export async function routeByDocuments({ appId, getDocuments }: ApplicationInfo) {
  const session = currentSession();
  const answer = await fetchDocuments(appId, () => session === currentSession());
  if (!answer) return;
  const status = answer.getVerificationStatus;
  const hasDocument = getDocuments.some(({ systemIdentifier }) =>
    identityDocuments.has(systemIdentifier ?? ''),
  );
  // Documents that have only just come still have to take the place of answers.
  const isNew = status === VERIFIED && awaitsConsent(appId);
  if (status === VERIFIED && !isNew) openQuestionnaire(true);
  else if (isNew || hasDocument || status === RETRY || status === PENDING)
    navigateWithReset(AppRoute.AUTH, AppRoute.DIGI_STATUS);
  else if (status === UNVERIFIED) openQuestionnaire(false);
  else navigateWithReset(AppRoute.AUTH, AppRoute.DIGI_START);
}

/**
 * Lets verified documents take the place of what was answered by hand, where they hold anything, and opens the
 * questionnaire. Gives whether that went well. `isWanted` tells whether somebody still waits for it.
 */
export async function refill(appId: string, isWanted: () => boolean): Promise<boolean> {
  const application = await acrossGaps(() => loadApplication(appId)).catch(() => undefined);
  if (!application || !isWanted()) return false;
  const { digiLockerDocuments, questionList = [] } = getStorage()?.onboarding ?? {};
  const { panDetails, aadharDetail } = digiLockerDocuments?.getData ?? {};
  if (panDetails && aadharDetail) {
    const { answerList } = application;
    const areUsed = areDocumentsUsed(panDetails, aadharDetail, answerList);
    const isOutdated = (areUsed ? isAnsweredBy : isDocumentedBy)(panDetails, aadharDetail);
    const saved = answerList.filter(isOutdated).map(({ questionId }) => questionId);
    // If another phone has used the documents already, what is deleted now would be missing there.
    const outcomes = await Promise.all(areUsed ? [] : saved.map(deleteAnswer));
    const isReplaced = outcomes.every(OnboardingActions.deleteAnswerRequest.fulfilled.match);
    if (!isReplaced || !isWanted()) return false;
    // What was typed there and never saved goes, too.
    const typed = questionList.filter(isOutdated).map(({ getId }) => getId);
    dispatch(OnboardingActions.forgetAnswers([...saved, ...typed]));
  }
  openQuestionnaire(true);
  return true;
}

/** Asks for the person's consent, which they give in the device's browser. A link brings them back. */
export async function startDigilockerInit() {
  const { activeApplication } = getStorage()?.onboarding ?? {};
  if (!activeApplication?.appId) return;
  const { appId, qevUserId } = activeApplication;
  const back = buildDeepLink(DeepLink.DigiLockerStatus);
  const request = DigilockerInitModel.getObject(appId, qevUserId ?? '', 'IN', back, back, true);
  const outcome = await dispatch(OnboardingActions.digilockerInit(request));
  if (!OnboardingActions.digilockerInit.fulfilled.match(outcome)) return;
  const { verificationStatusValue, urlValue } = outcome.payload.response.dataValue ?? {};
  if (verificationStatusValue === VERIFIED) await routeByDocuments(activeApplication);
  else if (verificationStatusValue === PENDING && urlValue) {
    awaitConsent(appId);
    await openOutside(urlValue);
  }
}

/** What a check that the person watches comes to. */
export function outcomeOf(
  answer: FetchDigiLockerDocumentsResponse,
): 'verified' | 'failed' | 'running' | 'none' {
  const status = answer.getVerificationStatus;
  if (status === VERIFIED) return 'verified';
  if (status === PENDING || status === UNVERIFIED || status === RETRY) return 'failed';
  if (answer.getData.getUnverified_count > 0) return 'failed';
  return status === INPROCESS ? 'running' : 'none';
}
