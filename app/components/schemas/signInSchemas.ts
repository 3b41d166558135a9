import { object } from 'yup';
import { StringConst } from '#/localization/texts';
import { CommonSchema, required } from './sharedRules';

/** A password that was once accepted may be weaker than today's rules. */
export const SignInFormSchema = object({
  login: CommonSchema.fields.email,
  password: required(StringConst.YupError.requirePassword),
});

export const ForgotPasswordSchema = object({ contact: CommonSchema.fields.email });
