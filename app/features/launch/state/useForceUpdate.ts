import { useState } from 'react';
import { OnboardingActions } from '#/features/onboarding/state/onboardingSlice';
import { AuthActions } from '#/features/signin/state/authSlice';
import { StringConst } from '#/localization/texts';
import { platform } from '#/platform/device';
import { useAppDispatch } from '#/services/store';
import { openStoreListing } from '#/shell/externalLinks';
import { checkPublicStoreUpdate, getInstalledAppVersion } from './storeUpdate';

interface Callbacks {
  onForceUpdateDetected?: () => void;
  onError?: () => void;
}

/** 1.10 comes after 1.9, and 1.0.0 after 1.0. */
const isNewer = (version: string, installed: string) =>
  version !== '' && version.localeCompare(installed, undefined, { numeric: true, sensitivity: 'base' }) > 0;

/** Whether the installed version may still be used, by the public store and by the app's own configuration. */
export function useForceUpdate() {
  const dispatch = useAppDispatch();
  const [showForceUpdate, setForced] = useState(false);
  const [showPublicForceUpdate, setPublicForced] = useState(false);
  const [showOptionalUpdate, setOptional] = useState(false);
  const [forceUpdateMessage, setMessage] = useState('');

  const branchOfPerson = async () => {
    const { response } = await dispatch(OnboardingActions.currentAuthUser()).unwrap();
    return response.currentUserValue.harrowenUserLinksValue[0]?.branchIdValue;
  };

  return {
    showForceUpdate,
    showPublicForceUpdate,
    showOptionalUpdate,
    forceUpdateMessage,
    /** The one way on for someone who has to update. */
    onForceUpdate: openStoreListing,
    dismissOptionalUpdate: () => {
      setOptional(false);
      setMessage('');
    },
    /** Asks the public store. Only a major update holds people up: gives whether there is one. */
    fetchPublicForceUpdate: async ({ onForceUpdateDetected }: Callbacks = {}) => {
      const { isUpdateAvailable, updateLevel, releaseNotes } = await checkPublicStoreUpdate();
      const isMajor = updateLevel === 'major';
      setPublicForced(isMajor);
      setOptional(isUpdateAvailable && !isMajor);
      setMessage(isUpdateAvailable ? releaseNotes || StringConst.ForceUpdate.forceUpdateDesc : '');
      if (isMajor) onForceUpdateDetected?.();
      return isMajor;
    },
    /** Asks the app's configuration; gives whether an update is forced. A call that fails forces none. */
    fetchForceUpdate: async (branchId?: string, { onForceUpdateDetected, onError }: Callbacks = {}) => {
      try {
        const branch = branchId || (await branchOfPerson());
        const { response } = await dispatch(AuthActions.appForceUpdateRequest(branch)).unwrap();
        const release = response.getData;
        const version = platform === 'android' ? release.getVersionAndroid : release.getVersionIos;
        const isForced = release.isForceUpdate && isNewer(version, getInstalledAppVersion());
        setMessage(isForced ? release.getReleaseDescription : '');
        setForced(isForced);
        if (isForced) onForceUpdateDetected?.();
        return isForced;
      } catch {
        onError?.();
        setMessage('');
        setForced(false);
        return false;
      }
    },
  };
}
