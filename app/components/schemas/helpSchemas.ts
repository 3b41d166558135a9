import { object } from 'yup';
import { StringConst } from '#/localization/texts';
import { AppRegex } from '#/shell/patterns';
import { CommonSchema, required } from './sharedRules';

const { YupError } = StringConst;

export const GetInTouchFormSchema = object({
  name: required(YupError.requireName),
  email: CommonSchema.fields.email,
  country: required(YupError.requireCountry),
  phoneNumber: required(YupError.requirePhoneNumber).matches(AppRegex.validNumber, YupError.validPhoneNumber),
  comments: required(YupError.requireComments),
});
