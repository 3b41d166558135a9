import { digits, model, trimmed, type ValuesOf } from '#/services/model';
import { COMMON_VALUE } from '#/shell/constants';

/** Who deposits how much. */
export class AxisDepositFormModel extends model({
  firstName: trimmed('first_name'),
  lastName: trimmed('last_name'),
  phoneNumber: trimmed('phone_number'),
  email: trimmed(),
  panNumber: trimmed('pan_number'),
  amount: trimmed(),
}) {
  static getObject(
    firstName?: string,
    lastName?: string,
    phoneNumber?: string,
    email?: string,
    panNumber?: string,
    amount?: string,
  ) {
    return AxisDepositFormModel.of({ firstName, lastName, phoneNumber, email, panNumber, amount });
  }
}

/** What a person says of themselves, in the profile too. */
export class PersonalInfoFormModel extends model({
  firstName: trimmed('first_name'),
  lastName: trimmed('last_name'),
  dateOfBirth: trimmed('dob_1'),
  homeAddress: trimmed('user_address1'),
  homeAddressAdditionalInfo: trimmed('user_address2'),
  city: trimmed('user_city'),
  state: trimmed('user_state'),
  zipCode: trimmed('user_zip_code'),
  phoneNumber: trimmed('phone'),
  phoneCode: digits('phone_code'),
  email: trimmed(),
  country: trimmed('user_country'),
  panNumber: trimmed('pan_number'),
  amount: trimmed(),
}) {
  static getObject(values: ValuesOf<PersonalInfoFormModel> = {}) {
    return PersonalInfoFormModel.of({ ...values, country: values.country || COMMON_VALUE.staticUSCountryID });
  }
}
