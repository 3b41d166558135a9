import { i18n } from '#/localization/i18n';
import { model, text } from '#/services/model';
import { otherNames } from './otherNames';

/** A text of the account-opening service in one language. */
export class Translation extends otherNames(model({ data: text(), language: text() }), {
  label: 'data',
  languageCode: 'language',
}) {}

/** A single translation serves everybody; of several only the one in the person's language does. */
export function labelOf(translations: readonly Translation[] | null | undefined): string {
  const list = translations ?? [];
  const chosen = list.length > 1 ? list.find(({ languageCode }) => languageCode === i18n.language) : list[0];
  return chosen?.label ?? '';
}
