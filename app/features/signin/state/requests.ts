import { digits, model, number, raw, text, trimmed, trimmedOrZero } from '#/services/model';
import { AppConst } from '#/shell/config';
import { COMMON_VALUE } from '#/shell/constants';

export class SignInFormModel extends model({ login: trimmed(), password: trimmed(), device_id: trimmed() }) {
  static getObject(login?: string, password?: string, device_id?: string) {
    return SignInFormModel.of({ login, password, device_id });
  }
}

export class CreateAccountFormModel extends model({
  first_name: trimmed(),
  last_name: trimmed(),
  email: trimmed(),
  phone: trimmed(),
  password: trimmed(),
  confirmPassword: trimmed(),
  /** "1" when the terms are accepted. */
  isTncAccepted: trimmedOrZero(),
  /** The branch of the chosen tax residency. */
  taxResidency: trimmed(),
  selectCountryCode: raw<string>(),
}) {
  static getObject(
    first_name?: string,
    last_name?: string,
    email?: string,
    phone?: string,
    password?: string,
    confirmPassword?: string,
    taxResidency?: string,
    selectCountryCode?: string,
  ) {
    return CreateAccountFormModel.of({
      first_name,
      last_name,
      email,
      phone,
      password,
      confirmPassword,
      taxResidency,
      selectCountryCode,
    });
  }
  get getPhoneNumber() {
    return this.phone ?? '';
  }
}

export class ForgotPasswordFormModel extends model({
  authFormSlug: trimmed('auth_form_slug'),
  resetType: trimmed('reset_type'),
  codeType: trimmed('code_type'),
  contact: trimmed(),
}) {
  static getObject(authFormSlug?: string, resetType?: string, codeType?: string, contact?: string) {
    return ForgotPasswordFormModel.of({ authFormSlug, resetType, codeType, contact });
  }
}

export class ResetPasswordFormModel extends model({
  newPassword: trimmed('new_password'),
  confirmNewPassword: trimmed('confirm_new_password'),
  code: trimmed(),
  contact: trimmed(),
  authFormSlug: trimmed('auth_form_slug'),
  resetType: trimmed('reset_type'),
  codeType: trimmed('code_type'),
}) {
  static getObject(
    newPassword?: string,
    confirmNewPassword?: string,
    code?: string,
    contact?: string,
    authFormSlug: string = AppConst.auth_form_slug,
    resetType: string = COMMON_VALUE.by_contact_code,
    codeType?: string,
  ) {
    return ResetPasswordFormModel.of({
      newPassword,
      confirmNewPassword,
      code,
      contact,
      authFormSlug,
      resetType,
      codeType,
    });
  }
}

/** The values of the change-password form; what is sent is a `UserSettings`. */
export class ChangePasswordFormModel extends model({
  currentPassword: trimmed('old_password'),
  newPassword: trimmed('new_password'),
}) {
  static getObject(currentPassword?: string, newPassword?: string) {
    return ChangePasswordFormModel.of({ currentPassword, newPassword });
  }
}

/** Verifies the e-mail address or changes the password, by which of its fields are set. */
export class UserSettings extends model({
  email: trimmed(),
  phone: trimmed(),
  old_password: trimmed(),
  new_password: trimmed(),
  email_change_code: trimmed(),
  branch: trimmed(),
  mfa_enabled: raw<boolean>(),
  first_name: trimmed(),
  last_name: trimmed(),
}) {
  static getObject(
    email?: string,
    phone?: string,
    old_password?: string,
    new_password?: string,
    email_change_code?: string,
    branch?: string,
    mfa_enabled?: boolean,
    first_name?: string,
    last_name?: string,
  ) {
    return UserSettings.of({
      email,
      phone,
      old_password,
      new_password,
      email_change_code,
      branch,
      mfa_enabled,
      first_name,
      last_name,
    });
  }
}

export class OtpRequestModel extends model({ firm: number(), contact: text(), type: text() }) {
  static getObject(firm?: number, contact?: string, type?: string) {
    return OtpRequestModel.of({ firm, contact, type });
  }
}

export class UserRTBModel extends model({ accountId: trimmed(), account: trimmed() }) {
  static getObject(accountId?: string, account?: string) {
    return UserRTBModel.of({ accountId, account });
  }
}

/** Requests of the phone sign-in that the services offer and no screen makes. */
export class SendOTPFormModel extends model({
  userId: trimmed(),
  phoneNumber: trimmed('phone'),
  country: trimmed(),
  accountType: trimmed(),
  phoneCode: digits('phone_code'),
}) {
  static getObject(
    userId?: string,
    phoneNumber?: string,
    country?: string,
    accountType?: string,
    phoneCode?: string,
  ) {
    return SendOTPFormModel.of({ userId, phoneNumber, country, accountType, phoneCode });
  }
}

export class UpdateTokenModel extends model({ deviceToken: trimmed('device_token') }) {
  static getObject(deviceToken?: string) {
    return UpdateTokenModel.of({ deviceToken });
  }
}

export class VerifyOTPFormModel extends model({
  userId: trimmed(),
  otp: trimmed(),
  deviceType: trimmed('device_type'),
  deviceToken: trimmed('device_token'),
  osVersion: trimmed('os_version'),
  phone: trimmed(),
  country: trimmed(),
  accountType: trimmed(),
  appVersion: trimmed('app_version'),
  phoneCode: digits('phone_code'),
}) {
  static getObjectBySignUp(
    userId?: string,
    otp?: string,
    deviceType?: string,
    deviceToken?: string,
    osVersion?: string,
    phone?: string,
    phoneCode?: string,
    country?: string,
    accountType?: string,
    appVersion: string = AppConst.appVersion,
  ) {
    return VerifyOTPFormModel.of({
      userId,
      otp,
      deviceType,
      deviceToken,
      osVersion,
      phone,
      phoneCode,
      country,
      accountType,
      appVersion,
    });
  }
  static getObjectBySignIn(
    userId?: string,
    otp?: string,
    deviceType?: string,
    deviceToken?: string,
    osVersion?: string,
    appVersion: string = AppConst.appVersion,
  ) {
    return VerifyOTPFormModel.of({ userId, otp, deviceType, deviceToken, osVersion, appVersion });
  }
}
