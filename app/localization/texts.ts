import * as account from './en/account';
import * as common from './en/common';
import * as errors from './en/errors';
import * as funding from './en/funding';
import * as market from './en/market';
import * as onboarding from './en/onboarding';
import * as screener from './en/screener';
import * as signin from './en/signin';
import * as trade from './en/trade';
import * as tradeErrors from './en/tradeErrors';
import { i18n } from './i18n';
import { nl } from './nl';

const english = {
  ...errors,
  ...common,
  ...signin,
  ...market,
  ...trade,
  ...tradeErrors,
  ...screener,
  ...onboarding,
  ...funding,
  ...account,
};

type Texts = { readonly [Section in keyof typeof english]: Readonly<(typeof english)[Section]> };

/** What a language says differently; whatever it leaves out is shown in English. */
export type Translation = { readonly [Section in keyof Texts]?: Partial<Texts[Section]> };

const translations: Readonly<Record<string, Translation | undefined>> = { nl };

function inLanguage(language: string): Texts {
  const own: Readonly<Record<string, object | undefined>> = translations[language] ?? {};
  const sections = Object.entries(english).map(([name, texts]) => [
    name,
    Object.freeze(own[name] ? { ...texts, ...own[name] } : texts),
  ]);
  return Object.freeze(Object.fromEntries(sections));
}

/**
 * Every text that the app shows, in the language of this run.
 * A "{name}" in it is filled by the code that shows it, with `formatString`.
 */
export const StringConst = inLanguage(i18n.language);

/** The last resort of a failure that says nothing of itself. */
export const COMMON_ERROR = StringConst.ApiError.somethingWentWrong;
