import { LaunchView } from '#/features/launch/components/LaunchView';
import { UpdatePopup } from '#/features/launch/components/UpdatePopup';
import { PromptAgain } from '#/features/signin/components/PromptAgain';
import { useWelcome } from './useWelcome';

/** Decides where a known person goes, and shows what may stop them on the way. */
export function LaunchGate({ onWait }: { onWait?: () => void }) {
  const { mustUpdate, forceUpdateMessage, onForceUpdate, promptAgain } = useWelcome(onWait);
  return (
    <>
      <LaunchView isBusy={!mustUpdate && !promptAgain} />
      <UpdatePopup visible={mustUpdate} message={forceUpdateMessage} onUpdate={onForceUpdate} />
      <PromptAgain onRetry={promptAgain} />
    </>
  );
}
