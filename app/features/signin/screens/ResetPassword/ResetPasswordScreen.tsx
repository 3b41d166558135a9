import { CustomButton } from '#/components/CustomButton/CustomButton';
import { CustomInput } from '#/components/CustomInput/CustomInput';
import { FormPage } from '#/components/FormPage/FormPage';
import { PasswordInput } from '#/components/PasswordInput/PasswordInput';
import { StringConst } from '#/localization/texts';
import { Svgs } from '#/shell/icons';
import { PasswordChecklist } from '../PasswordChecklist';
import { useResetPassword } from './useResetPassword';

const { Auth, Common } = StringConst;

export function ResetPasswordScreen() {
  const { field, isSubmitting, ...form } = useResetPassword();
  return (
    <FormPage title={Auth.resetPassword} text={Auth.resetPasswordMessage} isLeading={isSubmitting}>
      <CustomInput
        placeholder={Common.code}
        leftIcon={{ icon: Svgs.EmailIcon }}
        isNumber
        disabled={isSubmitting}
        {...field('code')}
      />
      <PasswordInput
        placeholder={Common.password}
        contextMenuHidden
        disabled={isSubmitting}
        {...field('newPassword')}
      />
      <PasswordInput
        placeholder={Common.confirmPassword}
        contextMenuHidden
        disabled={isSubmitting}
        {...field('confirmNewPassword')}
      />
      <CustomButton onPress={form.handleSubmit}>{Auth.resetPassword}</CustomButton>
      <PasswordChecklist rules={form.passwordRules} />
    </FormPage>
  );
}
