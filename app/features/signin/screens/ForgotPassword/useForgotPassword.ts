import { ForgotPasswordSchema } from '#/components/schemas/signInSchemas';
import { AuthActions } from '#/features/signin/state/authSlice';
import { ForgotPasswordFormModel } from '#/features/signin/state/requests';
import { StringConst } from '#/localization/texts';
import { useAppDispatch } from '#/services/store';
import { AppConst } from '#/shell/config';
import { COMMON_VALUE, DEFAULT_VALUE } from '#/shell/constants';
import { navigateWithParam } from '#/shell/navigation';
import { AppRoute } from '#/shell/routes';
import { ToastHolder, ToastType } from '#/shell/toast';
import { useCustomForm } from '#/shell/useCustomForm';

export function useForgotPassword() {
  const dispatch = useAppDispatch();
  return useCustomForm(ForgotPasswordFormModel, ForgotPasswordSchema, async ({ contact }) => {
    const request = ForgotPasswordFormModel.getObject(
      AppConst.auth_form_slug,
      COMMON_VALUE.by_contact_code,
      DEFAULT_VALUE.codeType,
      contact,
    );
    const outcome = await dispatch(AuthActions.forgotPasswordRequest(request));
    if (!AuthActions.forgotPasswordRequest.fulfilled.match(outcome)) return;
    ToastHolder.toastMessage({ type: ToastType.success, message: StringConst.Common.otpSentSuccess });
    navigateWithParam(AppRoute.RESET_PASSWORD, {
      routeName: AppRoute.FORGOT_PASSWORD,
      email: contact?.trim(),
    });
  });
}
