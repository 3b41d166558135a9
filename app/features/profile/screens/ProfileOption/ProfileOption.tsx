import { type ComponentType, useEffect } from 'react';
import type { MenuRow } from '#/features/profile/state/menus';
import { AuthSelectors } from '#/features/signin/state/authSlice';
import { clearAuthTokens } from '#/services/session';
import { useAppSelector } from '#/services/store';
import { AppRoute } from '#/shell/routes';
import { DownloadApplicationOption, SignW8Option } from './applicationOptions';
import { LogoutOption } from './LogoutOption';
import { OptionRow } from './OptionRow';
import { DarkModeOption, LanguageOption } from './settingOptions';
import { TransferAccountOption } from './TransferAccountOption';

/** The rows that do something themselves. */
const own = new Map<string, ComponentType<MenuRow>>([
  [AppRoute.LOGOUT, LogoutOption],
  [AppRoute.TRANSFER_ACCOUNT, TransferAccountOption],
  [AppRoute.LANGUAGE, LanguageOption],
  [AppRoute.DARK_MODE, DarkModeOption],
  [AppRoute.DOWNLOAD_APPLICATION, DownloadApplicationOption],
  [AppRoute.SIGN_W8, SignW8Option],
]);

/** A row of the account's menus, which are for people who may trade: anybody else's session ends here. */
export function ProfileOption(row: MenuRow) {
  const isAuthorizedToTrade = useAppSelector(AuthSelectors.getIsAuthorizedToTrade);
  useEffect(() => {
    if (!isAuthorizedToTrade) clearAuthTokens();
  }, [isAuthorizedToTrade]);
  const Option = own.get(row.routeName) ?? OptionRow;
  return <Option {...row} />;
}
