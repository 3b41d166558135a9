import { StorageKeyConst } from '#/shell/constants';
import { getStorageString } from '#/shell/storage';
import type { i18n as I18n } from './i18n';
import type { StringConst as Texts } from './texts';

/** The app's texts and language after a start on a device set to `language`. */
function start(language?: string) {
  let started: { texts: typeof Texts; i18n: typeof I18n } | undefined;
  jest.doMock('#/platform/locale', () => ({ deviceLanguage: () => language }));
  jest.isolateModules(() => {
    started = { texts: require('./texts').StringConst, i18n: require('./i18n').i18n };
  });
  if (!started) throw new Error('not started');
  return started;
}

const StringConst = start('en').texts;
const stored = () => getStorageString(StorageKeyConst.appLanguage, '');

test('no text is missing or empty', () => {
  const { emptyStates, ...home } = StringConst.Home;
  const titles = Object.fromEntries(Object.entries(emptyStates).map(([kind, { title }]) => [kind, title]));
  for (const [section, texts] of Object.entries({ ...StringConst, Home: home, titles }))
    for (const [name, text] of Object.entries(texts))
      if (typeof text !== 'string' || text.trim() === '') throw new Error(`${section}.${name} is empty`);
});

test('texts that the code tells apart differ', () => {
  const { ConditionTitle, DashboardV3, IPO, ApiError } = StringConst;
  const criteria = Object.entries(DashboardV3).filter(([name]) => name.endsWith('Criteria'));
  const groups = [ConditionTitle, Object.fromEntries(criteria), IPO, ApiError].map(Object.values);
  for (const group of groups) expect(new Set(group).size).toBe(group.length);
  expect(criteria).toHaveLength(12);
});

test('the language is the device’s, and its own only what the language says differently', () => {
  const dutch = start('nl');
  expect(dutch.i18n.language).toBe('nl');
  expect(dutch.texts.Auth.forgotPassword).toBe('Forgot Password');
  expect(dutch.texts.Auth.login).toBe('Login');
  expect(dutch.texts.ForceUpdate.forceUpdateTitle).toBe('Update Available');
  expect(stored()).toBe('nl');

  expect(start(undefined).texts.Auth.forgotPassword).toBe('Forgot Password');

  const french = start('fr');
  expect(french.i18n.language).toBe('fr');
  expect(french.texts).toEqual(StringConst);
  expect(stored()).toBe('fr');
});
