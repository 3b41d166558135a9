import { StringConst } from '#/localization/texts';
import { Svgs } from '#/shell/icons';
import { NoticeView } from './NoticeView';

const { Common } = StringConst;

/** Stands in place of the whole app while the device has no connection. */
export function OfflineView({ onRetry }: { onRetry: () => void }) {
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
