import { StringConst } from '#/localization/texts';
import { AppRoute } from '#/shell/routes';

const { Common } = StringConst;

interface Confirmation {
  title: string;
  message: string;
  positive: string;
  negative: string;
}

/** What the rows ask that can't be taken back. */
const confirmations: Readonly<Record<string, Confirmation>> = {
  [AppRoute.LOGOUT]: {
    title: Common.logout,
    message: Common.logoutMessage,
    positive: Common.yes,
    negative: Common.no,
  },
  [AppRoute.DELETE_ACCOUNT]: {
    title: Common.deleteAccount,
    message: Common.deleteAccountMessage,
    positive: Common.delete,
    negative: Common.cancel,
  },
};

const textOf = (part: keyof Confirmation) => (routeName: string) => confirmations[routeName]?.[part] ?? '';

export const getAlertTitle = textOf('title');
export const getAlertMessage = textOf('message');
export const getAlertPositiveButtonText = textOf('positive');
export const getAlertNativeButtonText = textOf('negative');
