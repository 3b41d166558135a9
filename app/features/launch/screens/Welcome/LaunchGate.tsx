import { UpdatePopup } from '#/features/launch/components/UpdatePopup';
import { PromptAgain } from '#/features/signin/components/PromptAgain';
import { useWelcome } from './useWelcome';

/** Decides where a known person goes, and shows what may stop them on the way. */
export function LaunchGate() {
  const gate = useWelcome();
  return (
    <>
      <UpdatePopup
        visible={gate.mustUpdate}
        message={gate.forceUpdateMessage}
        onUpdate={gate.onForceUpdate}
      />
      <PromptAgain onRetry={gate.promptAgain} />
    </>
  );
}
