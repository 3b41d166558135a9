import { useEffect, useState } from 'react';
import { checkPublicStoreUpdate } from '#/features/launch/state/storeUpdate';
import { hasStoredPerson } from '#/features/signin/state/storedPerson';
import { navigateWithReplace } from '#/shell/navigation';
import { AppRoute } from '#/shell/routes';
import { useInside } from './inside';

/**
 * The first screen of every start. Someone new goes on to the walkthrough without waiting for the rest of the app;
 * for everybody else, and when the store has a major update, the gate decides.
 */
export function WelcomeScreen() {
  const inside = useInside();
  const [needsGate, setNeedsGate] = useState(hasStoredPerson);
  useEffect(() => {
    if (needsGate) return;
    checkPublicStoreUpdate().then(({ updateLevel }) => {
      if (updateLevel === 'major') setNeedsGate(true);
      else navigateWithReplace(AppRoute.WALKTHROUGH);
    });
  }, [needsGate]);
  return needsGate && inside ? <inside.LaunchGate /> : null;
}
