import { useState } from 'react';
import { fetchInitialApis } from '#/features/launch/state/initialLoads';
import { checkExistingApplication, checkWorkingApplication } from '#/features/onboarding/state/applications';
import { OnboardingActions } from '#/features/onboarding/state/onboardingSlice';
import { fetchPortfolio } from '#/features/portfolio/state/fetchPortfolio';
import { useUserInfo } from '#/features/signin/state/useUserInfo';
import { uniqueDeviceId } from '#/platform/device';
import { HarrowenSSOErrorCode } from '#/services/errorCodes';
import type { CommonErrorResponse } from '#/services/errors';
import { wait } from '#/services/retry';
import { currentSession } from '#/services/session';
import { useAppDispatch } from '#/services/store';
import { AppConst } from '#/shell/config';
import { DEFAULT_VALUE } from '#/shell/constants';
import { navigateWithParam, navigateWithReset } from '#/shell/navigation';
import { AppRoute } from '#/shell/routes';
import type { UserResponse } from './answers';
import { AuthActions } from './authSlice';
import { OtpRequestModel, SignInFormModel } from './requests';
import { clearCredentials, getCredentials } from './signUpCredentials';
import { useGate } from './useGate';

const STEP = 1000;

/** Which disclosure a person has to accept: the one of their first sign-in, then the one of every sign-in. */
export type AgreementStep = 'FIRST' | 'SUBSEQUENT';

/** The second disclosure follows the first, and only once, however often that was agreed to. */
export const afterFirst = (step?: AgreementStep) => (step === 'FIRST' ? 'SUBSEQUENT' : step);

export const emailCodeFor = (email: string) =>
  OtpRequestModel.getObject(Number(AppConst.firm), email, DEFAULT_VALUE.codeType);

/**
 * Everything between a password and the home tabs: the e-mail code, account opening, the platform's and the middleware's
 * credentials, the disclosures, and the gate. It stops where the session ends under it, and where a step fails that
 * the person can try again, `resume` does.
 */
export function useSignInChain() {
  const dispatch = useAppDispatch();
  const { userInfo, fetchUserInfo } = useUserInfo();
  const { letIn, promptAgain } = useGate();
  const [agreementStep, setAgreementStep] = useState<AgreementStep>();
  const [resume, setResume] = useState<() => void>();
  const [isRunning, setRunning] = useState(false);

  const verifyEmail = async (answer: UserResponse) => {
    setResume(undefined);
    const session = currentSession();
    const isSent = await dispatch(AuthActions.otpRequest(emailCodeFor(answer.getAuthUser.getEmailAddress)));
    if (AuthActions.otpRequest.fulfilled.match(isSent))
      navigateWithParam(AppRoute.VERIFY_OTP, { routeName: AppRoute.SIGN_IN, userInfo: answer });
    // A newcomer can't send their form again: the account exists.
    else if (session === currentSession()) setResume(() => () => verifyEmail(answer));
  };

  /** The person at the platform, then what they have to read. */
  const welcome = async () => {
    setResume(undefined);
    const session = currentSession();
    try {
      await fetchUserInfo();
      if (session !== currentSession()) return;
      setTimeout(() => {
        if (session === currentSession()) fetchInitialApis();
      }, STEP);
      const { response } = await dispatch(AuthActions.userFirstLoginFetch()).unwrap();
      setAgreementStep(response.getData.isFirstLogin ? 'FIRST' : 'SUBSEQUENT');
    } catch {
      if (session === currentSession()) setResume(() => welcome);
    }
  };

  const enterPlatform = async (answer: UserResponse) => {
    const session = currentSession();
    try {
      const { response } = await dispatch(
        AuthActions.harrowanAuthToken(answer.getTokens.access_token ?? ''),
      ).unwrap();
      dispatch(AuthActions.setUserInfo(answer));
      const platform = await dispatch(AuthActions.ssoPlatformToken(response.getAuthTokens)).unwrap();
      await dispatch(AuthActions.middlewareAuthenticateToken(platform.response.getsessionIdTokens)).unwrap();
    } catch (rejection) {
      const { error } = rejection as { error?: CommonErrorResponse };
      const isUnlinked = error?.firstCode === HarrowenSSOErrorCode.HarrowenUserNotLinked;
      if (isUnlinked && session === currentSession()) await checkExistingApplication();
      return;
    }
    dispatch(AuthActions.setLoader(false));
    await welcome();
  };

  /** Gives whether the person's applications have settled where they go. */
  const followApplications = async (answer: UserResponse): Promise<boolean> => {
    const { isCustodianComplete, isClosed, isInProgressFlow } = await checkWorkingApplication();
    if (isCustodianComplete || !(isClosed || isInProgressFlow)) return false;
    dispatch(AuthActions.followApplication());
    if (isInProgressFlow) await checkExistingApplication();
    else {
      dispatch(AuthActions.setUserInfo(answer));
      navigateWithReset(AppRoute.AUTH, AppRoute.REOPEN_ACCOUNT);
    }
    return true;
  };

  const run = async (login: string, password: string, isAutomatic = false) => {
    const request = SignInFormModel.getObject(login, password, uniqueDeviceId());
    const outcome = await dispatch(AuthActions.signInRequest(request));
    // A refusal has shown its text and ended the session.
    if (!AuthActions.signInRequest.fulfilled.match(outcome)) return;
    const session = currentSession();
    const { response } = outcome.payload;
    if (!response.email_verification_needed) dispatch(OnboardingActions.currentAuthUser());
    await wait(STEP);
    if (session !== currentSession()) return;
    if (response.email_verification_needed) await verifyEmail(response);
    else if (isAutomatic || !(await followApplications(response))) {
      if (session === currentSession()) await enterPlatform(response);
    }
  };

  const signIn = async (...given: Parameters<typeof run>) => {
    setRunning(true);
    await run(...given).finally(() => setRunning(false));
  };

  /** Behind the gate nobody is signed in automatically any more. */
  const pass = async (gate: Promise<boolean>) => {
    if (await gate) clearCredentials();
  };

  return {
    signIn,
    /** From the password to the disclosure; the store's flag falls earlier. */
    isRunning,
    /** Signs in with what was typed at sign-up; for one address only, if it is given. */
    signInNavigationHandler: async (email?: string) => {
      const kept = await getCredentials();
      if (!kept?.email || !kept.password) return;
      if (email && kept.email.trim().toLowerCase() !== email.toLowerCase()) return;
      await signIn(kept.email, kept.password, true);
    },
    agreementStep,
    acceptAgreement: async (step: AgreementStep) => {
      if (step === 'FIRST') {
        const outcome = await dispatch(AuthActions.userFirstTimeLoginUpdate());
        if (AuthActions.userFirstTimeLoginUpdate.fulfilled.match(outcome)) setAgreementStep(afterFirst);
        return;
      }
      setAgreementStep(undefined);
      fetchPortfolio(userInfo?.preferredAccount?.accountId ?? 0);
      await pass(letIn(userInfo?.getUserId ?? ''));
    },
    promptAgain: promptAgain && (() => pass(promptAgain())),
    resume,
  };
}

export type SignInChain = ReturnType<typeof useSignInChain>;
