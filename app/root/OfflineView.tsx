import { useEffect } from 'react';
import { StringConst } from '#/localization/texts';
import { hideSplash } from '#/platform/splash';
import { Svgs } from '#/shell/icons';
import { NoticeView } from './NoticeView';

const { Common } = StringConst;

/** Stands in place of the whole app while the device has no connection. */
export function OfflineView({ onRetry }: { onRetry: () => void }) {
  // The app may have started without a connection.
  useEffect(hideSplash, []);
  return (
    <NoticeView
      icon={Svgs.NoInternetIcon}
      title={Common.youOffline}
      message={Common.offlineMessage}
      action={Common.retry}
      onPress={onRetry}
    />
  );
}
