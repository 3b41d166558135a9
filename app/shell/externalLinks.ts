import { StringConst } from '#/localization/texts';
import { platform } from '#/platform/device';
import { open } from '#/platform/links';
import { AppConst } from '#/shell/config';
import { logger } from '#/shell/logger';
import { navigateWithParam } from '#/shell/navigation';
import { AppRoute } from '#/shell/routes';
import { formatString } from '#/shell/text';

/** How a link is opened: inside the app, or by the device. */
export const ExternalBrowserEnums = Object.freeze({
  PHONE: 'phone',
  EMAIL: 'email',
  URL: 'url',
  PDF: 'pdf',
} as const);
type Channel = (typeof ExternalBrowserEnums)[keyof typeof ExternalBrowserEnums];

export const URLEnums = Object.freeze({
  HELP: 'help',
  PRIVACY: 'privacy',
  TERMS: 'terms',
  ABOUT: 'about',
  OTHER: 'other',
  DISCLAIMER: 'disclaimer',
} as const);
type Kind = (typeof URLEnums)[keyof typeof URLEnums];

interface Page {
  value?: string;
  title?: string;
}

const pages: Readonly<Record<Exclude<Kind, 'other'>, Page>> = {
  help: { value: AppConst.helpUrl, title: StringConst.Profile.helpCenter },
  privacy: { value: AppConst.privacyUrl, title: StringConst.Profile.privacyPolicy },
  terms: { value: AppConst.tncUrl, title: StringConst.Profile.tnc },
  about: {
    value: AppConst.aboutUrl,
    title: formatString(StringConst.Profile.about, { appName: AppConst.appName }),
  },
  disclaimer: { value: AppConst.disclaimerUrl, title: StringConst.More.disclaimer },
};

/** The address and title to open for a kind of page; of the kind "other", the caller's own. */
export function updateExternalBrowserValue(channel: Channel, kind: Kind, page: Page = {}) {
  const { value = '', title = '' } = kind === URLEnums.OTHER ? page : (pages[kind] ?? {});
  const finalValue = {
    url: /^https?:\/\//.test(value) ? value : `https://${value}`,
    email: `mailto:${value}`,
    phone: `${platform === 'ios' ? 'telprompt' : 'tel'}:${value}`,
    pdf: value,
  }[channel];
  return { finalValue, title };
}

/** Hands an address to whatever the device has for it. Nobody is told when there is nothing. */
export async function openOutside(address: string): Promise<void> {
  try {
    if (address) await open(address);
    else logger.e('An error occurred', address);
  } catch (error) {
    logger.e('An error occurred', error);
  }
}

/** Opens a page in the app's web view, and everything but a web page outside the app. */
export async function openExternalBrowser(channel: Channel, kind: Kind, page?: Page): Promise<void> {
  const { finalValue, title } = updateExternalBrowserValue(channel, kind, page);
  if (channel === ExternalBrowserEnums.URL) navigateWithParam(AppRoute.WEBVIEW, { url: finalValue, title });
  else await openOutside(finalValue);
}

export const PLAY_STORE_LINK = `${AppConst.playStoreUrl}/store/apps/details?id=${AppConst.appBundleId}`;
export const APPLE_STORE_LINK = `${AppConst.appStoreUrl}/in/app/id${AppConst.appleAppId}`;

/** The app's page in the store of this device. */
export const openStoreListing = () =>
  openOutside(platform === 'android' ? PLAY_STORE_LINK : APPLE_STORE_LINK);
