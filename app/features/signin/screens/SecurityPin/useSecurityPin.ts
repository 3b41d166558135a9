import { useState } from 'react';
import { useBiometrics } from '#/features/signin/state/useBiometrics';
import { UserValidStatus, useKeychain } from '#/features/signin/state/useKeychain';
import { UserSelector } from '#/features/signin/state/userSlice';
import { StringConst } from '#/localization/texts';
import { wait } from '#/services/retry';
import { clearAuthTokens, currentSession } from '#/services/session';
import { useAppSelector } from '#/services/store';
import { COMMON_VALUE } from '#/shell/constants';
import { openHomePage } from '#/shell/homeGate';
import { navigateWithReplace, navigateWithReset, useRouteParams } from '#/shell/navigation';
import { AppRoute } from '#/shell/routes';
import { ToastHolder, ToastType } from '#/shell/toast';

const { Auth } = StringConst;

const sayWrongPin = () =>
  ToastHolder.toastMessage({ type: ToastType.fail, title: Auth.wrongPin, message: Auth.wrongPinMessage });

/** Unlocks the app with a PIN, or makes a new one. */
export function useSecurityPin() {
  const { isLoginFlow = false, isResetFlow = false } = useRouteParams(AppRoute.SECURITY_PIN);
  const userId = useAppSelector(UserSelector.getUserInfo)?.getUserId ?? '';
  const { savePin, validateUser } = useKeychain();
  const { validateBiometric } = useBiometrics();
  const [pin, setPin] = useState('');
  const [confirmPin, setConfirmPin] = useState('');
  const [loading, setLoading] = useState(false);
  const isWhole = (text: string) => text.length === COMMON_VALUE.securityPinCount;

  const unlock = async (typed: string) => {
    const status = await validateUser(userId, typed);
    const isValid = status === UserValidStatus.VALID;
    if (isValid) openHomePage();
    else {
      setPin('');
      sayWrongPin();
    }
    return isValid;
  };

  const create = async () => {
    // A shorter one could never be entered again.
    const isSaved = isWhole(confirmPin) && (await savePin(userId, confirmPin).catch(() => false));
    if (!isSaved) {
      setConfirmPin('');
      sayWrongPin();
    } else if (isResetFlow) {
      navigateWithReplace(AppRoute.SIGN_IN_RESULT, {
        title: Auth.pinSetupMessage,
        message: Auth.pinSetupComplete,
        isFailure: false,
      });
    } else {
      ToastHolder.toastMessage({
        type: ToastType.success,
        title: Auth.pinSetupComplete,
        message: Auth.pinSetupMessage,
        interval: 1000,
      });
      const session = currentSession();
      await wait(1000);
      if (session === currentSession()) openHomePage();
    }
  };

  return {
    isLoginFlow,
    pin,
    setPin,
    confirmPin,
    setConfirmPin,
    loading,
    buttonDisabled: isLoginFlow ? !isWhole(pin) : !pin || pin !== confirmPin,
    title: isLoginFlow ? Auth.enterPin : isResetFlow ? Auth.resetPin : Auth.createPin,
    message: isLoginFlow ? Auth.enterPinMessage : Auth.createPinMessage,
    /** Gives whether the PIN was the right one. */
    onSubmit: async (typed = pin) => {
      setLoading(true);
      const isValid = isLoginFlow ? await unlock(typed) : await create();
      setLoading(false);
      return isValid;
    },
    /** A new PIN opens the app, so whoever forgot theirs proves who they are to the device first. */
    navigateToResetPin: async () => {
      const result = await validateBiometric();
      if (result === 'passed')
        navigateWithReset(AppRoute.AUTH, AppRoute.SECURITY_PIN, { isLoginFlow: false, isResetFlow });
      // The device can't tell who they are: their password can.
      else if (result === 'not enrolled') clearAuthTokens();
    },
  };
}
