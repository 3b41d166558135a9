import { View } from 'react-native';
import { CustomButton } from '#/components/CustomButton/CustomButton';
import { CustomHeader } from '#/components/CustomHeader/CustomHeader';
import { CustomSafeAreaView } from '#/components/CustomSafeAreaView/CustomSafeAreaView';
import { formStyles } from '#/components/FormPage/formStyles';
import { PasswordInput } from '#/components/PasswordInput/PasswordInput';
import { StringConst } from '#/localization/texts';
import { useTheme } from '#/shell/theme';
import { PasswordChecklist } from '../PasswordChecklist';
import { useChangePassword } from './useChangePassword';

const { Auth, ChangePassword, Profile } = StringConst;

export function ChangePasswordScreen() {
  const { styles } = useTheme(formStyles);
  const { field, ...form } = useChangePassword();
  return (
    <View style={styles.page}>
      <CustomHeader showBack title={Profile.changePassword} />
      <CustomSafeAreaView scrollEnabled>
        <View style={styles.form}>
          <PasswordInput
            placeholder={ChangePassword.currentPassword}
            contextMenuHidden
            {...field('currentPassword')}
          />
          <PasswordInput
            placeholder={ChangePassword.newPassword}
            contextMenuHidden
            {...field('newPassword')}
          />
          <CustomButton isLoading={form.isLoading} onPress={form.handleSubmit}>
            {Auth.resetPassword}
          </CustomButton>
          <PasswordChecklist rules={form.passwordRules} />
        </View>
      </CustomSafeAreaView>
    </View>
  );
}
