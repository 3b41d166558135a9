import { i18n } from '#/localization/i18n';
import { model, text } from '#/services/model';
import { otherNames } from './otherNames';

/** A text of the account-opening service in one language. */
export class Translation extends otherNames(model({ data: text(), language: text() }), {
  label: 'data',
  languageCode: 'language',
}) {}

/** A text in the person's language, else in English, else in whichever there is. */
export function labelOf(translations: readonly Translation[] | null | undefined): string {
  const list = translations ?? [];
  const inLanguage = (code: string) => list.find(({ languageCode }) => languageCode === code);
  return (inLanguage(i18n.language) ?? inLanguage('en') ?? list[0])?.label ?? '';
}
