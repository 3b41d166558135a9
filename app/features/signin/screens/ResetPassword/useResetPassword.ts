import { useState } from 'react';
import { ResetPasswordSchema } from '#/components/schemas/passwordSchemas';
import { AuthActions } from '#/features/signin/state/authSlice';
import { ResetPasswordFormModel } from '#/features/signin/state/requests';
import { StringConst } from '#/localization/texts';
import { useAppDispatch } from '#/services/store';
import { AppConst } from '#/shell/config';
import { COMMON_VALUE, DEFAULT_VALUE } from '#/shell/constants';
import { navigateWithReplace, useRouteParams } from '#/shell/navigation';
import { AppRoute } from '#/shell/routes';
import { useCustomForm } from '#/shell/useCustomForm';
import { passwordRulesOf } from '../passwordRules';

export function useResetPassword() {
  const { email = '' } = useRouteParams(AppRoute.RESET_PASSWORD);
  const dispatch = useAppDispatch();
  const [empty] = useState(() =>
    ResetPasswordFormModel.getObject(
      '',
      '',
      '',
      email,
      AppConst.auth_form_slug,
      COMMON_VALUE.by_contact_code,
      DEFAULT_VALUE.codeType,
    ),
  );
  const form = useCustomForm(
    ResetPasswordFormModel,
    ResetPasswordSchema,
    async (request) => {
      const outcome = await dispatch(AuthActions.resetPasswordRequest(request));
      if (!AuthActions.resetPasswordRequest.fulfilled.match(outcome)) return;
      navigateWithReplace(AppRoute.SIGN_IN_RESULT, {
        title: StringConst.ChangePassword.passwordSuccessTitle,
        message: StringConst.ChangePassword.passwordSuccessMessage,
        isFailure: false,
      });
    },
    empty,
    ['code', 'newPassword', 'confirmNewPassword'],
  );
  return { ...form, passwordRules: passwordRulesOf(form.values.newPassword) };
}
