import { LaunchView } from '#/features/launch/components/LaunchView';
import { UpdatePopup } from '#/features/launch/components/UpdatePopup';
import { PromptAgain } from '#/features/signin/components/PromptAgain';
import { StringConst } from '#/localization/texts';
import { useWelcome } from './useWelcome';

/** Decides where a known person goes, and shows what may stop them on the way. */
export function LaunchGate({ onWait }: { onWait?: () => void }) {
  const { mustUpdate, forceUpdateMessage, onForceUpdate, promptAgain, startAgain } = useWelcome(onWait);
  return (
    <>
      <LaunchView isBusy={!mustUpdate && !promptAgain && !startAgain} />
      <UpdatePopup visible={mustUpdate} message={forceUpdateMessage} onUpdate={onForceUpdate} />
      <PromptAgain onRetry={promptAgain} />
      <PromptAgain onRetry={startAgain} title={StringConst.ApiError.somethingWentWrong} />
    </>
  );
}
