import { settings } from '#/platform/settings';

/** Only a setting that is absent takes its default: one that is set to nothing stays empty. */
const setting = (key: string, fallback = '') => settings[key] ?? fallback;

const environment = setting('ENVIRONMENT', 'stage');

/** What the build tells the app, read once at start. Service addresses end in "/". */
export const AppConst = Object.freeze({
  environment,
  /**
   * Development builds have a log and a way past the gate on a phone without a lock; those that run from the bundler also
   * have an inspector.
   */
  isDevelopment: environment === 'stage',
  appVersion: 'v1.0(1)',
  appName: setting('APP_BUNDLE_NAME', 'Lumeno'),
  appBundleId: setting('APP_BUNDLE_ID'),
  androidVersionCode: setting('ANDROID_VERSION_NAME'),
  iosVersionCode: setting('IOS_VERSION_NAME'),
  appleAppId: setting('APPLE_APP_ID'),
  deepLinkScheme: setting('DEEPLINK_SCHEME', 'vivadozed').toLowerCase(),

  /** Users, sign-in, account opening and quotes. */
  apiUrl: setting('API_URL'),
  /** The brokerage platform. */
  baseApiUrl: setting('BASE_API_URL'),
  /** Research and watchlists. */
  middleWareSdkApiUrl: setting('MIDDLEWARE_SDK_API_URL'),
  ksoFundsUrl: setting('KSO_FUNDS_URL'),
  webSocketBaseUrl: setting('WEBSOCKET_BASE_URL'),
  marketDataWebSocketUrl: setting('MARKET_DATA_SOCKET'),
  taxReportsUrl: setting('KSO_REPORTS_URL'),

  tncUrl: setting('TNC_URL'),
  privacyUrl: setting('PP_URL'),
  helpUrl: setting('HELP_URL'),
  aboutUrl: setting('ABOUT_URL'),
  disclaimerUrl: setting('DISCLAIMER_URL'),
  /** File names of the two login disclosures in the agreement folder. */
  firstTimeLoginURL: setting('FIRST_TIME_LOGIN_URL'),
  subSequentTimeLoginURL: setting('SUB_SEQUENT_TIME_LOGIN_URL'),

  auth_form_slug: setting('AUTH_FORM_SLUG'),
  firm: setting('FIRM_ID'),
  /** The branches of resident and of non-resident Indians. */
  branchIdRI: setting('BRANCH_ID_RI'),
  branchIdNRI: setting('BRANCH_ID_NRI'),
  /** The operator's videos and their pictures. */
  assetsUrl: setting('ASSETS_URL'),
  helpEmail: setting('HELP_EMAIL'),
  googlePlaceApiKey: setting('GOOGLE_PLACE_API_KEY'),
  glomoCipherKey: setting('GLOMO_CIPHER_KEY'),
  /** The payment provider's page. */
  glomoCheckoutUrl: setting('GLOMO_CHECKOUT_URL'),
  /** Marks the enrolment of a device that can't make a key pair; without it each gets a secret of its own. */
  biometricFallbackSecret: setting('BIOMETRIC_FALLBACK_SECRET'),

  appStoreLookupUrl: setting('APP_STORE_LOOKUP_URL'),
  appStoreUrl: setting('APP_STORE_URL'),
  playStoreUrl: setting('PLAY_STORE_URL'),
});

/** Addresses that `COMMON_VALUE` and `DEFAULT_VALUE` hand on under their own names. */
export const addresses = Object.freeze({
  logoService: setting('LOGO_SERVICE_URL'),
  agreements: setting('AGREEMENT_URL'),
  transferForm: setting('TRANSFER_FORM_URL'),
  hdfcManual: setting('HDFC_MANUAL_URL'),
  iciciManual: setting('ICICI_MANUAL_URL'),
  kotakManual: setting('KOTAK_MANUAL_URL'),
  otherBankManual: setting('OTHER_BANK_MANUAL_URL'),
  /** Shows a document of any address in a page. */
  documentViewer: setting('DOCUMENT_VIEWER_URL'),
  iciciNetBanking: setting('ICICI_NET_BANKING_URL'),
  hdfcNetBanking: setting('HDFC_NET_BANKING_URL'),
  kotakNetBanking: setting('KOTAK_NET_BANKING_URL'),
});
