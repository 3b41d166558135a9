import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useState } from 'react';
import { CustomPopup } from '#/components/CustomPopup/CustomPopup';
import { StringConst } from '#/localization/texts';
import { onBackButton } from '#/platform/backButton';
import { closeApp } from '#/platform/links';

const { Common, DashboardV2 } = StringConst;
const HEIGHT = ['25%'];

interface ExitPopupProps {
  onExit?: () => void;
  /** Pressed again, the back button leaves the question there. */
  disableBackPress?: boolean;
}

/** Asks before the back button of a home screen closes the app. */
export function ExitPopup({ onExit, disableBackPress }: ExitPopupProps) {
  const [isLeaving, setLeaving] = useState(false);
  const stay = () => setLeaving(false);
  useFocusEffect(
    useCallback(
      () =>
        onBackButton(() => {
          setLeaving(true);
          return true;
        }),
      [],
    ),
  );
  return (
    <CustomPopup
      visible={isLeaving}
      onClose={stay}
      snapPoints={HEIGHT}
      disableBackPress={disableBackPress}
      showTitleDivider={false}
      message={DashboardV2.exitPopupMessage}
      negativeLabel={Common.cancel}
      positiveLabel={DashboardV2.exitPopupPositiveButton}
      onPositivePress={() => {
        stay();
        onExit?.();
        closeApp();
      }}
    />
  );
}
