import { StorageKeyConst } from '#/shell/constants';
import { getStorageString, setStorageString } from '#/shell/storage';
import { getLocaleDetail } from './locale';

/** The device decides; what it said last time counts only when it says nothing. */
function chooseLanguage(): string {
  const language = getLocaleDetail().languageCode || getStorageString(StorageKeyConst.appLanguage, '');
  if (language) setStorageString(StorageKeyConst.appLanguage, language);
  return language;
}

/** The language code of this run of the app. It stays the device's own where the app has no texts in it. */
export const i18n = Object.freeze({ language: chooseLanguage() });
