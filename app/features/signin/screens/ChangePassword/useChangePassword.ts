import { ChangePasswordSchema } from '#/components/schemas/passwordSchemas';
import { AuthActions, AuthSelectors } from '#/features/signin/state/authSlice';
import { ChangePasswordFormModel, UserSettings } from '#/features/signin/state/requests';
import { UserSelector } from '#/features/signin/state/userSlice';
import { StringConst } from '#/localization/texts';
import { clearAuthTokens } from '#/services/session';
import { useAppDispatch, useAppSelector } from '#/services/store';
import { ToastHolder, ToastType } from '#/shell/toast';
import { useCustomForm } from '#/shell/useCustomForm';
import { passwordRulesOf } from '../passwordRules';

export function useChangePassword() {
  const dispatch = useAppDispatch();
  const userInfo = useAppSelector(UserSelector.getUserInfo);
  const form = useCustomForm(
    ChangePasswordFormModel,
    ChangePasswordSchema,
    async ({ currentPassword = '', newPassword = '' }) => {
      const request = UserSettings.getObject(
        userInfo?.email ?? '',
        userInfo?.associatedPhone ?? '',
        currentPassword,
        newPassword,
      );
      const outcome = await dispatch(AuthActions.userSettings(request));
      if (!AuthActions.userSettings.fulfilled.match(outcome)) return;
      ToastHolder.toastMessage({ type: ToastType.success, message: StringConst.Auth.changePasswordSuccess });
      clearAuthTokens();
    },
    undefined,
    ['currentPassword', 'newPassword'],
  );
  return {
    ...form,
    isLoading: useAppSelector(AuthSelectors.getLoading),
    passwordRules: passwordRulesOf(form.values.newPassword),
  };
}
