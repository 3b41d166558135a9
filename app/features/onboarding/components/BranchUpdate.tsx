/*
 * Checks the app against the branch of the active application and shows a popup if an update is
 * demanded.
 */
import { useEffect, useEffectEvent } from 'react';
import { UpdatePopup } from '#/features/launch/components/UpdatePopup';
import { useForceUpdate } from '#/features/launch/state/useForceUpdate';
import { OnboardingSelectors } from '#/features/onboarding/state/onboardingSelectors';
import { useAppSelector } from '#/services/store';

/** Stops a person whose app is too old for the branch of their application. */
export function BranchUpdate() {
  const branch = useAppSelector(OnboardingSelectors.getActiveApplication).qevBranchId;
  const { fetchForceUpdate, showForceUpdate, forceUpdateMessage, onForceUpdate } = useForceUpdate();
  // Keeps the function out of the dependencies, so the check runs when the branch changes and not
  // on each render.
  const check = useEffectEvent(fetchForceUpdate);
  useEffect(() => {
    // Without a branch there is nothing to check yet.
    if (branch) check(branch);
  }, [branch]);
  return <UpdatePopup visible={showForceUpdate} message={forceUpdateMessage} onUpdate={onForceUpdate} />;
}
