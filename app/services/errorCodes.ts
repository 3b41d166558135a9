/** The user service's reasons for a refusal. */
export const QevAuthApiErrorCodes = Object.freeze({
  LoginToBranchNotAllowed: 4003,
  IncorrectLoginCredentials: 4028,
  AuthNotAllowed: 4031,
  RequiredPasswordReset: 4032,
  BranchRequestIsNotAllowed: 4103,
  Invalid2FACode: 4128,
  Pending2FA: 4228,
  ReachedRequestsLimit: 4291,
  NoActiveFirmBind: 4292,
  PasswordError: 4293,
  ChangePasswordError: 4222,
  DuplicatePhoneNumber: 4091,
  DuplicateEmail: 4090,
} as const);

/** The brokerage platform's reasons at its single sign-on. 4032 means something else here than at the user service. */
export const HarrowenSSOErrorCode = Object.freeze({
  RequiredEmailVerification: 4015,
  RequiredPhoneVerification: 4018,
  Required2FAEnabling: 4019,
  /** The person has no brokerage account and may only open one. */
  HarrowenUserNotLinked: 4032,
} as const);

export const W8BenErrorCode = Object.freeze({ AlreadySigned: 1204 } as const);

/** Codes that the app sets itself in place of a server's. */
export const CustomAuthApiErrorCodes = Object.freeze({
  GetAuthDataError: 'GET_AUTH_DATA_ERROR',
  NoQevCredentialsDuring2FA: 'NO_QEV_CREDENTIALS_DURING_2FA_VERIFICATION',
} as const);

/** Statuses with which the account-opening service ends the session. */
export const ONBOARD_ERROR_CODES: readonly number[] = [406];
