import { useState } from 'react';
import { StringConst } from '#/localization/texts';
import { createKeyPair, getSensor, hasKeyPair, prompt } from '#/platform/biometrics';
import { openAppSettings } from '#/platform/links';
import { randomSecret } from '#/platform/random';
import { currentSession } from '#/services/session';
import { useAppSelector } from '#/services/store';
import { AppConst } from '#/shell/config';
import { openHomePage } from '#/shell/homeGate';
import { ToastHolder, ToastType } from '#/shell/toast';
import { useKeychain } from './useKeychain';
import { UserSelector } from './userSlice';

/** What the gate found on the device. */
export const BiometricEnabledStatus = Object.freeze({
  ENABLED: 'ENABLED',
  DISABLED: 'DISABLED',
  NOT_AVAILABLE: 'NOT_AVAILABLE',
  NOT_SUPPORTED: 'NOT_SUPPORTED',
} as const);
export type BiometricEnabledStatus = (typeof BiometricEnabledStatus)[keyof typeof BiometricEnabledStatus];

/** How a check of the person ended; "cancelled" means that they put the question away. */
export type GateResult = 'passed' | 'cancelled' | 'failed' | 'not enrolled';

const { Auth } = StringConst;
const ask = () => prompt(Auth.validateBiometric);

export function useBiometrics() {
  const userInfo = useAppSelector(UserSelector.getUserInfo);
  const { savePin } = useKeychain();
  const [showNoBiometricPopup, setNoBiometric] = useState(false);
  const [isValidUser, setValidUser] = useState(false);
  const [showError, setError] = useState(false);
  const [is2FAEnabled, setEnabled] = useState<BiometricEnabledStatus>(BiometricEnabledStatus.NOT_SUPPORTED);

  /** Lets an enrolled person prove who they are. */
  const validateBiometric = async (): Promise<GateResult> => {
    setError(false);
    try {
      const { isAvailable, type } = await getSensor();
      // The keys may outlast the phone's lock, but without one nobody can be asked.
      const isEnrolled = isAvailable && (type === 'Biometrics' || (await hasKeyPair()));
      setEnabled(isEnrolled ? BiometricEnabledStatus.ENABLED : BiometricEnabledStatus.DISABLED);
      if (!isEnrolled) return 'not enrolled';
      if (!(await ask())) return 'cancelled';
      setValidUser(true);
      return 'passed';
    } catch {
      setError(true);
      return 'failed';
    }
  };

  /** Enrols the person on this device and lets them in. */
  const enableBiometricAuth = async () => {
    const session = currentSession();
    const sensor = await getSensor().catch(() => undefined);
    if (!sensor?.isAvailable) {
      setNoBiometric(true);
      return;
    }
    try {
      const publicKey = await createKeyPair().catch(() => undefined);
      if (!(await ask()) || session !== currentSession()) return;
      openHomePage();
      const secret = publicKey ?? (AppConst.biometricFallbackSecret || randomSecret());
      if (await savePin(userInfo?.getUserId ?? '', secret))
        ToastHolder.toastMessage({
          type: ToastType.success,
          message: publicKey ? Auth.biometricSuccessSetup : Auth.pinSetupSuccess,
          interval: 1000,
        });
    } catch {
      setError(true);
    }
  };

  return {
    enableBiometricAuth,
    validateBiometric,
    openAppSettings,
    openHomePage,
    showNoBiometricPopup,
    closeNoBiometricPopup: () => setNoBiometric(false),
    isValidUser,
    showError,
    resetError: () => setError(false),
    is2FAEnabled,
  };
}
