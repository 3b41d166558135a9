import { recordError } from '#/platform/crashReporter';
import { AppConst } from '#/shell/config';
import { logger } from '#/shell/logger';
import { AppRegex } from '#/shell/patterns';

/** What a link can lead to. */
export const DeepLink = Object.freeze({
  DigiLockerStatus: 'digilockerStatus',
  DepositeFund: 'depositeFund',
  Home: 'home',
  Login: 'login',
} as const);

export const domain = AppConst.deepLinkScheme;
export const deepLinkPrefixes = [`${domain}://`, `https://${domain}`];

export const buildDeepLink = (path: string) => `${domain}://${path.replace(/^\/+/, '')}`;

/** Where each target lies, in the order in which they are looked for. */
const targets = [
  [DeepLink.DigiLockerStatus, 'auth/digilockerStatus'],
  [DeepLink.DepositeFund, 'home/depositeFund'],
  [DeepLink.Login, 'auth/login'],
] as const;

/** How a payment went, in the words of the provider's return address. */
export type PaymentReturn = 'true' | 'false';

/** What a return address of the payment provider says; nothing of any other address. */
export const outcomeOfReturn = (address: string) =>
  /[?&]success=(true|false)(?![^&#])/.exec(address)?.[1] as PaymentReturn | undefined;

type Params = Record<string, string>;

const pairsOf = (text: string) =>
  [...text.matchAll(AppRegex.validDeepLinkUrl)].flatMap(([, key, value = '']) =>
    key ? [[key, value] as const] : [],
  );

/** The query of a link, and whatever query hides inside its values. */
function getUrlParams(address: string): Params {
  const params: Params = {};
  try {
    const found = new Map(pairsOf(address).map(([key, value]) => [key, decodeURIComponent(value)]));
    for (const [key, value] of found) {
      for (const [inner, innerValue] of pairsOf(value)) params[inner] = innerValue;
      params[key] = value;
    }
  } catch (error) {
    logger.e('Url Params Exception', error);
  }
  return params;
}

/** Whether a link names this target, as its last segment or as a key of its query. */
export const isDeepLinkType = (routeName: string, params: Params, target: string) =>
  routeName === target || Object.hasOwn(params, target);

/** Takes an incoming address apart; nothing when it leads nowhere. */
export function checkAndGetParams(address: string) {
  try {
    const branchUrl = decodeURIComponent(address);
    if (deepLinkPrefixes.includes(branchUrl)) return undefined;
    const params = getUrlParams(branchUrl);
    const routeName = branchUrl ? (branchUrl.split('?')[0]?.split('/').at(-1) ?? '') : DeepLink.Home;
    const [name, path] = targets.find(([target]) => isDeepLinkType(routeName, params, target)) ?? [];
    const success = name === DeepLink.DepositeFund ? outcomeOfReturn(branchUrl) : undefined;
    // The form for another payment would be the wrong answer to somebody who has just paid.
    const way = success ? `home/fundingHistory?success=${success}` : path;
    return { routeName, params, deepLink: way && buildDeepLink(way), branchUrl };
  } catch (error) {
    recordError(error);
    return undefined;
  }
}

/** The address that the navigator is given for an incoming one: that of a known target, never a stranger's own. */
export const handleUrlLink = (address: string): string | undefined =>
  checkAndGetParams(address.replace(/(?<!\/)\/+(?=\?|$)/, ''))?.deepLink;
