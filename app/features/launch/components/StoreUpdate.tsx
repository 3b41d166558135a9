import { useEffect, useEffectEvent } from 'react';
import { useForceUpdate } from '#/features/launch/state/useForceUpdate';
import { UpdatePopup } from './UpdatePopup';

/** Stops everybody who has missed a major update, wherever they stand. */
export function StoreUpdate() {
  const { fetchPublicForceUpdate, showPublicForceUpdate, forceUpdateMessage, onForceUpdate } =
    useForceUpdate();
  const look = useEffectEvent(() => fetchPublicForceUpdate());
  useEffect(() => void look(), []);
  return (
    <UpdatePopup visible={showPublicForceUpdate} message={forceUpdateMessage} onUpdate={onForceUpdate} />
  );
}
