import { useState } from 'react';
import { CustomPopup } from '#/components/CustomPopup/CustomPopup';
import {
  getAlertMessage,
  getAlertNativeButtonText,
  getAlertPositiveButtonText,
  getAlertTitle,
} from '#/features/profile/state/confirmations';
import type { MenuRow } from '#/features/profile/state/menus';
import { signOutOfTrading } from '#/features/signin/state/signOut';
import { OptionRow } from './OptionRow';

/** The way out, after a question. */
export function LogoutOption(row: MenuRow) {
  const { routeName } = row;
  const [isAsking, setAsking] = useState(false);
  const close = () => setAsking(false);
  return (
    <>
      <OptionRow {...row} onPress={() => setAsking(true)} />
      <CustomPopup
        visible={isAsking}
        snapPoints={['32%']}
        title={getAlertTitle(routeName)}
        message={getAlertMessage(routeName)}
        positiveLabel={getAlertPositiveButtonText(routeName)}
        onPositivePress={() => {
          close();
          signOutOfTrading();
        }}
        negativeLabel={getAlertNativeButtonText(routeName)}
        onClose={close}
      />
    </>
  );
}
