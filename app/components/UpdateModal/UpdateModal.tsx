import { useState } from 'react';
import { InteractionManager } from 'react-native';
import { CustomPopup } from '#/components/CustomPopup/CustomPopup';
import { StringConst } from '#/localization/texts';
import { restartApp, useAppUpdate } from '#/platform/updates';

const { newUpdateAvailable, newUpdateDescription, restartApp: restartLabel } = StringConst.Common;
const HEIGHT = ['30%'];
const CLOSING = 250;

/** Offers to start again once newer code has come over the air. */
export function UpdateModal() {
  const { isRestartNeeded, isMandatory, note } = useAppUpdate();
  const isDue = isRestartNeeded || isMandatory;
  const [isPutAway, setPutAway] = useState(false);

  const restart = () => {
    setPutAway(true);
    requestAnimationFrame(() =>
      InteractionManager.runAfterInteractions(() => {
        setTimeout(restartApp, CLOSING);
      }),
    );
  };
  return (
    <CustomPopup
      visible={isDue && !isPutAway}
      onClose={() => setPutAway(true)}
      title={newUpdateAvailable}
      message={note || newUpdateDescription}
      showTitleDivider={false}
      snapPoints={HEIGHT}
      closeOutsideTouch={false}
      enablePanDownToClose={false}
      positiveLabel={restartLabel}
      onPositivePress={restart}
    />
  );
}
