import { useState } from 'react';
import { currentSession } from '#/services/session';
import { navigateWithReset } from '#/shell/navigation';
import { AppRoute } from '#/shell/routes';
import { useBiometrics } from './useBiometrics';
import { UserStatus, useKeychain } from './useKeychain';

export const setUpBiometrics = () =>
  navigateWithReset(AppRoute.AUTH, AppRoute.CONFIG_2FA, { isLoginFlow: false });

/**
 * The last step before the home tabs. The device knows one person: if it is this one, they prove it; anybody else
 * enrols first. A prompt that ends without a result can be asked for again.
 */
export function useGate(onFailure?: () => void) {
  const { checkForNewUser } = useKeychain();
  const { validateBiometric, openHomePage } = useBiometrics();
  const [waitingFor, setWaitingFor] = useState<string>();

  const letIn = async (userId: string) => {
    setWaitingFor(undefined);
    const session = currentSession();
    const owner = await checkForNewUser(userId);
    const result = owner === UserStatus.OLD ? await validateBiometric() : 'not enrolled';
    // A call that was refused meanwhile has led to the sign-in screen.
    if (session !== currentSession()) return false;
    if (result === 'passed') openHomePage();
    else if (result === 'not enrolled') setUpBiometrics();
    else {
      if (result === 'failed') onFailure?.();
      setWaitingFor(userId);
    }
    return result === 'passed';
  };

  return {
    letIn,
    promptAgain: waitingFor === undefined ? undefined : () => letIn(waitingFor),
  };
}
