import { labelOf, Translation } from './translations';

jest.mock('#/localization/i18n', () => ({ i18n: { language: 'hi' } }));

test.each([
  [['en', 'hi', 'nl'], 'hi'],
  [['nl', 'en'], 'en'],
  [['nl', 'fr'], 'nl'],
  [['nl'], 'nl'],
  [[], ''],
])('of texts in %j somebody who reads Hindi sees “%s”', (languages, shown) => {
  const texts = languages.map((language) => Translation.of({ data: language, language }));
  expect(labelOf(texts)).toBe(shown);
});
