import { deviceLanguage } from '#/platform/locale';

/** The words follow the device; money is that of the US market on every device. */
export const getLocaleDetail = () => ({
  languageCode: deviceLanguage(),
  country: 'US',
  languageTag: 'en-US',
  currency: 'USD',
  callingCode: '+1',
});
