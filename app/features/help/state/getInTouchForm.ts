import { digits, model, trimmed } from '#/services/model';
import { COMMON_VALUE } from '#/shell/constants';

/** What somebody writes to the operator. */
export class GetInTouchFormModel extends model({
  name: trimmed(),
  email: trimmed(),
  /** Its number at the account-opening service. */
  country: trimmed(),
  phoneNumber: trimmed(),
  phoneCode: digits('phone_code'),
  accountType: trimmed(),
  comments: trimmed(),
}) {
  static getObject(
    name?: string,
    email?: string,
    country?: string,
    phoneNumber?: string,
    phoneCode?: string,
    accountType?: string,
    comments?: string,
  ) {
    return GetInTouchFormModel.of({
      name,
      email,
      country: country || COMMON_VALUE.staticUSCountryID,
      phoneNumber,
      phoneCode,
      accountType,
      comments,
    });
  }
}
