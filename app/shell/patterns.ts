/**
 * The patterns that forms, texts and links share.
 *
 * A global pattern keeps its position between searches: use it to replace, or loop until it finds nothing more.
 */
export const AppRegex = Object.freeze({
  /** No part of it can match one letter run in two ways: a long address without a dot is refused at once. */
  validEmailRegex: /^[A-Za-z0-9]+(?:(?:_+|-+|\.+|\++)[A-Za-z0-9]+)*@\w+(?:(?:-+|\.+)\w+)*\.[A-Za-z]{2,6}$/,
  validCityRegex: /^[a-zA-ZÀ-ÖØ-öø-ÿ\s.\-']+(?:[’‘][a-zA-ZÀ-ÖØ-öø-ÿ\s.\-']+)*$/,
  validToastTitleAndMessage: /(\[.*\])/g,
  replaceNonNumber: /[^0-9.]/g,
  validRoutingNumber: /^[0-9]+$/,
  validNumber: /^[0-9]{8,15}$/,
  validName: /^[A-Za-z ]*$/,
  validNameWithNoSpace: /^[A-Za-z]*$/,
  validLowerChar: /[a-z]+/,
  validUpperChar: /[A-Z]+/,
  validSymbolChar: /[!@#$%^&*?]+/,
  validNumberChar: /\d+/,
  validFloatNumber: /^[+-]?\d+(\.\d+)?$/,
  replaceSpace: /\s/g,
  replaceFormatString: /\{(\w+(:\w*)?)\}/g,
  replaceDigit: /\D/g,
  replaceComm: /,/g,
  replaceDotHyphen: /[.-]/g,
  validDeepLinkQueryParams: /\?(.+)/,
  replaceRoute: /.*?:\/\//g,
  replaceParam: /\/([^\\/]+)\/?$/,
  /** Text without a "=" is matched too, whole and without a key, or it would be searched anew from every "?" in it. */
  validDeepLinkUrl: /[?&](?:([^=#]+)=([^&#]*)|[^=#]+)/g,
  replaceFormatNumberString: /\{\d+\}/,
  validPanNumber: /^[A-Z]{5}[0-9]{4}[A-Z]$/,
  accountNumber: /^[0-9]{9,18}$/,
  accountName: /^[A-Za-z ]{3,}$/,
  ifscCode: /^[A-Z]{4}0[A-Z0-9]{6}$/,
  validPhoneNumber: /^[6-9]\d{9}$/,
  swiftCode: /^[A-Z]{4}[A-Z]{2}[A-Z0-9]{2}([A-Z0-9]{3})?$/,
});
