import { object } from 'yup';
import { StringConst } from '#/localization/texts';
import { COMMON_VALUE } from '#/shell/constants';
import { CommonSchema, confirmationOf, required } from './sharedRules';

const { YupError } = StringConst;

export const ResetPasswordSchema = object({
  code: required(YupError.requiredCode).length(COMMON_VALUE.otpPinLength, YupError.invalidCode),
  newPassword: CommonSchema.fields.fullValidPassword,
  confirmNewPassword: confirmationOf('newPassword'),
});

export const ChangePasswordSchema = object({
  currentPassword: CommonSchema.fields.password,
  newPassword: CommonSchema.fields.newPassword,
});
