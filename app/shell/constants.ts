import { addresses } from '#/shell/config';

/** Names under which values are stored on the device. */
export const StorageKeyConst = Object.freeze({
  themeMode: 'themeMode',
  appLanguage: 'app-language',
  persistKey: 'KSOMobile-toolkit',
  storage: 'lumeno-app-store-',
  pushToken: 'push-token',
} as const);

export const COMMON_VALUE = Object.freeze({
  securityPinCount: 4,
  maxFailedDownloadTryCount: 3,
  defaultPageSize: 10,
  staticUSCountryID: '226',
  staticINDPhoneCode: '+91',
  by_contact_code: 'by_contact_code',
  /** A watchlist that already holds more symbols than this takes no other. */
  addWatchListLimit: 49,
  otpPinLength: 6,
  vorozediImageUrl: addresses.logoService,
  /** The index funds at the head of the home tab, in their order. */
  mainSymbols: ['DIA', 'QQQ', 'SPY', 'XLE', 'XLV', 'XLF', 'XLK'],
});

export const DEFAULT_VALUE = Object.freeze({
  header: 'Authorization',
  headerPrefix: 'Bearer ',
  /** Seconds before its end at which a token counts as expired. */
  expireFudge: 120,
  /** Answers that mean that the session is over. */
  statusCodes: [401, 440],
  /** What the user service says of a refresh token that has ended. */
  messageText: 'Token is expired',
  apiCallTimer: 5000,
  watchlistLimit: 5,
  codeType: 'email',
  stockAPICallTimer: 1000,
  intradayTime: 60000,
  oneDay: '1d',
  agreementBaseURL: addresses.agreements,
  firstTimeLogin: 'first-login-disclosure.html',
  subsequentLogin: 'subsequent-login-disclosure.html',
  TIFDownloadFormUrl: addresses.transferForm,
  HDFCManual: addresses.hdfcManual,
  ICICIManual: addresses.iciciManual,
  KOTAKManual: addresses.kotakManual,
  OtherBankManual: addresses.otherBankManual,
  ICICINetBankingUrl: addresses.iciciNetBanking,
  HDFCNetBankingUrl: addresses.hdfcNetBanking,
  KOTAKBankingUrl: addresses.kotakNetBanking,
});

export const NO_CACHE_HEADERS = Object.freeze({
  'Cache-Control': 'no-store, no-cache, must-revalidate, max-age=0',
  Pragma: 'no-cache',
  Expires: '0',
});

/** The account-opening forms of the two kinds of applicant. */
export const RESIDENT_INDIAN_FORM = '210';
export const NON_RESIDENT_INDIAN_FORM = '209';
