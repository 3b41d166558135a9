import { object, ref, type StringSchema, string } from 'yup';
import { StringConst } from '#/localization/texts';
import { AppRegex } from '#/shell/patterns';

const { YupError } = StringConst;

/** A text whose outer blanks don't count. */
export const required = (message: string) => string().trim().required(message);

/** What every password has to hold; an error is the first of these that it lacks. */
const strong = (rule: StringSchema<string>, tooShort: string) =>
  rule
    .min(8, tooShort)
    .matches(AppRegex.validLowerChar, YupError.lowercasePassword)
    .matches(AppRegex.validUpperChar, YupError.uppercasePassword)
    .matches(AppRegex.validSymbolChar, YupError.specialPassword)
    .matches(AppRegex.validNumberChar, YupError.digitPassword);

/** A password typed once more, under the name of the field that it has to equal. */
export const confirmationOf = (field: string) =>
  strong(
    required(YupError.requireConfirmPassword).oneOf([ref(field)], YupError.matchPassword),
    YupError.lengthConfirmPassword,
  );

/** Rules that several forms share. */
export const CommonSchema = object({
  email: required(YupError.requireEmail).matches(AppRegex.validEmailRegex, YupError.validEmail),
  password: strong(required(YupError.requirePassword), YupError.validPassword),
  fullValidPassword: strong(required(YupError.requirePassword), YupError.lengthPassword),
  confirmPassword: confirmationOf('password'),
  newPassword: strong(
    required(YupError.requireConfirmPassword).notOneOf(
      [ref('currentPassword')],
      YupError.msgNewPasswordMatch,
    ),
    YupError.lengthConfirmPassword,
  ),
});
