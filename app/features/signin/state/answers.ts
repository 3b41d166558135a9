import { asSent, list, model, one, raw, text, trimmed } from '#/services/model';
import { BaseResponse } from '#/services/responses';
import { COMMON_VALUE } from '#/shell/constants';

export class Token extends model({
  ...asSent<string>()('access_token', 'refresh_token'),
  /** In epoch seconds. */
  ...asSent<number>()('access_expires_at', 'refresh_expires_at', 'expires_in'),
}) {}

class HarrowenInstance extends model(asSent()('id', 'name', 'slur', 'url', 'created_at', 'updated_at')) {}
class LinkBranch extends model(asSent()('id', 'slur', 'code', 'name', 'firm_id')) {}

/** A link of the person to the brokerage platform. */
export class HarrowenUserLinks extends model({
  userId: text('id'),
  harrowen_user_id: text(),
  harrowen_instance_id: text(),
  branch_id: text(),
  created_at: text(),
  updated_at: text(),
  harrowen_instance: one(() => HarrowenInstance),
  branch: one(() => LinkBranch),
}) {}

/** A person as the sign-in service knows them. */
export class AuthUser extends model({
  userId: text('id'),
  firstName: text('first_name'),
  lastName: text('last_name'),
  username: text(),
  userEmail: text('email'),
  phone: text(),
  emailVerified: raw<boolean>('email_verified'),
  phoneVerified: raw<boolean>('phone_verified'),
  mfaEnabled: raw<boolean>('mfa_enabled'),
  shouldResetPassword: raw<boolean>('should_reset_password'),
  bigAvatarUrl: raw<string>('big_avatar_url'),
  smallAvatarUrl: raw<string>('small_avatar_url'),
  createdAt: raw<string>('created_at'),
  updatedAt: raw<string>('updated_at'),
  harrowenUserLinks: list(() => HarrowenUserLinks, 'harrowen_user_links'),
}) {
  get getAuthUserId() {
    return this.getUserId;
  }
  get getEmailAddress() {
    return this.getUserEmail;
  }
  get getPhoneNumber() {
    return this.getPhone;
  }
  get isMFAEnabled() {
    return this.mfaEnabled ?? false;
  }
  /** Whether the person has an account at the brokerage platform. */
  get hasHarrowenUserLinks() {
    return Boolean(this.harrowenUserLinks?.length);
  }
  /** The branch that goes with every token refresh. */
  get getFirstHarrowenBranchId() {
    return this.harrowenUserLinks?.[0]?.branch_id ?? '';
  }
  get phoneWithCode() {
    return this.getPhone.startsWith('+') ? this.getPhone : COMMON_VALUE.staticINDPhoneCode + this.getPhone;
  }
  get getFullName() {
    return `${this.getFirstName} ${this.getLastName}`.trim();
  }
  getInitials() {
    return this.getFullName
      .split(' ')
      .map((word) => word.charAt(0).toUpperCase())
      .join('');
  }
}

class LoginBasicResponse extends model({ tokens: one(() => Token), user: one(() => AuthUser) }) {}

/** The answer of a sign-in, and of a refresh for an application's branch. */
export class UserResponse extends model(
  {
    loginBasic: one(() => LoginBasicResponse, 'login_basic'),
    redirect_to: raw<string>(),
    ...asSent<boolean>()('email_verification_needed', 'phone_verification_needed', 'should_enable_mfa'),
  },
  BaseResponse,
) {
  get getTokens() {
    return this.loginBasic?.tokens ?? new Token();
  }
  get getAuthUser() {
    return this.loginBasic?.user ?? new AuthUser();
  }
}

class UserModel extends model({ user: one(() => AuthUser) }) {}

export class RegisterResponse extends model({ register: one(() => UserModel) }, BaseResponse) {
  get getData() {
    return this.register?.user ?? new AuthUser();
  }
}

export class ForgotPassword extends model({
  userEmail: text('email'),
  ...asSent<boolean>()('mfa_enabled', 'email_verified'),
  createdAt: raw<string>('created_at'),
  updatedAt: raw<string>('updated_at'),
}) {
  get getEmailAddress() {
    return this.getUserEmail;
  }
  get isMFAEnabled() {
    return this.mfa_enabled ?? false;
  }
}

export class ForgotResponse extends model({ settings: one(() => ForgotPassword) }, BaseResponse) {
  get getForgotData() {
    return this.settings ?? new ForgotPassword();
  }
}

export class AuthenticationTokenData extends model({
  token: raw<string>(),
  expiresAt: raw<number>('expires_at'),
}) {}

export class AuthenticationTokenResponse extends model(
  { data: one(() => AuthenticationTokenData) },
  BaseResponse,
) {
  get getAuthTokens() {
    return this.data?.token ?? '';
  }
  get getExpiry() {
    return this.data?.expiresAt ?? 0;
  }
}

export class SsoPlatformTokenResponse extends model(
  { sessionId: raw<string>(), stage: raw<string>().or('') },
  BaseResponse,
) {
  get getsessionIdTokens() {
    return this.sessionId ?? '';
  }
}

export class MiddleWareAuthenticateTokenResponse extends model(
  asSent<string>()('apiToken', 'accessToken', 'refreshToken', 'assetsToken'),
  BaseResponse,
) {
  get getMiddleAuthApiToken() {
    return this.apiToken ?? '';
  }
  get getMiddleAuthAccessToken() {
    return this.accessToken ?? '';
  }
  get getMiddleAuthRefreshToken() {
    return this.refreshToken ?? '';
  }
  get getMiddleAuthAssetsToken() {
    return this.assetsToken ?? '';
  }
}

export class UserFirstLoginData extends model({ userId: text(), firstLogin: raw<boolean>('firstlogin') }) {
  get isFirstLogin() {
    return this.firstLogin ?? false;
  }
}

export class UserFirstLoginResponse extends model(
  { data: one(() => UserFirstLoginData).or(new UserFirstLoginData()) },
  BaseResponse,
) {
  /** Nobody is kept out because the service has no record of them. */
  override get isRefused() {
    return false;
  }
}

export class UserFirstLoginUpdateResponse extends BaseResponse {
  /** Whoever has agreed gets on, whatever is said of noting it: what wasn't noted is asked again. */
  override get isRefused() {
    return false;
  }
}

/** The documents that the configuration names; the app takes their addresses from its settings. */
export class Documents extends model({
  tnc: trimmed(),
  privacyPolicy: trimmed('privacy_policy'),
  disclaimer: trimmed(),
  aboutUs: trimmed('about_us'),
  firstLogin: trimmed('first_login'),
  subsequentLogin: trimmed('subsequent_login'),
}) {}

/** What each piece of release notes in HTML becomes; the order matters. */
const plainText: readonly [RegExp, string][] = [
  [/<br\s*\/?>/gi, '\n'],
  [/<\/h[1-6]>/gi, '\n'],
  [/<h[1-6][^>]*>/gi, ''],
  [/<\/p>/gi, '\n\n'],
  [/<p[^>]*>/gi, ''],
  [/<li[^>]*>/gi, '• '],
  [/<\/li>/gi, '\n'],
  [/<\/[uo]l>/gi, '\n'],
  [/<[uo]l[^>]*>/gi, ''],
  [/&nbsp;/gi, ' '],
  [/&amp;/gi, '&'],
  [/&lt;/gi, '<'],
  [/&gt;/gi, '>'],
  [/<\/?[^>]+(>|$)/g, ''],
  [/\n{3,}/g, '\n\n'],
];

export class AppForceUpdateData extends model({
  forceUpdate: raw<boolean>('force_update'),
  versionAndroid: text('version_android'),
  versionIos: text('version_ios'),
  excludedCountries: text('excluded_countries'),
  supportedMarkets: text('supported_markets'),
  supportedExchanges: text('supported_exchanges'),
  documents: one(() => Documents),
  releaseDescription: text('release_description').bare(),
}) {
  get isForceUpdate() {
    return this.forceUpdate ?? false;
  }
  /** The release notes as plain text. */
  get getReleaseDescription() {
    const notes = this.releaseDescription ?? '';
    return plainText
      .reduce((result, [pattern, replacement]) => result.replace(pattern, replacement), notes)
      .trim();
  }
}

export class AppForceUpdateResponse extends model(
  { data: one(() => AppForceUpdateData).or(new AppForceUpdateData()) },
  BaseResponse,
) {}
