import { Image, StyleSheet, View } from 'react-native';
import { CustomButton } from '#/components/CustomButton/CustomButton';
import { CustomSafeAreaView } from '#/components/CustomSafeAreaView/CustomSafeAreaView';
import { CustomText } from '#/components/CustomText/CustomText';
import { EmailInput } from '#/components/EmailInput/EmailInput';
import { PasswordInput } from '#/components/PasswordInput/PasswordInput';
import { SignInBackground } from '#/features/signin/components/SignInBackground';
import { SignInSteps } from '#/features/signin/components/SignInSteps';
import { StringConst } from '#/localization/texts';
import { Images } from '#/shell/images';
import { ApplicationStyles, Colors, scale, type ThemeMode, useTheme } from '#/shell/theme';
import { useSignIn } from './useSignIn';

const { Auth, Common } = StringConst;

export function SignInScreen() {
  const { styles } = useTheme(signInStyles);
  const form = useSignIn();
  return (
    <SignInBackground>
      <CustomSafeAreaView scrollEnabled>
        <View style={styles.column}>
          <Image source={Images.appLogo} resizeMode="contain" aria-label="Lumeno" style={styles.logo} />
          <View style={styles.card}>
            <CustomText role="heading" variant="h4" textAlign="center">
              {Auth.login}
            </CustomText>
            <CustomText textAlign="center" style={styles.message}>
              {Auth.loginMessage}
            </CustomText>
            <EmailInput selectTextOnFocus={false} {...form.field('login')} />
            <PasswordInput
              placeholder={Common.password}
              contextMenuHidden
              {...form.field('password')}
              onSubmitEditing={form.handleSubmit}
              returnKeyType="done"
            />
            <CustomButton isLoading={form.isLoading} disabled={form.isLoading} onPress={form.handleSubmit}>
              {Common.continue}
            </CustomButton>
            <CustomText role="link" variant="boldM" style={styles.link} onPress={form.openForgotPassword}>
              {Auth.forgotPassword}
            </CustomText>
          </View>
          <View style={styles.signUp}>
            <CustomText variant="mediumL">{Auth.signInMessage}</CustomText>
            <CustomText role="link" variant="boldL" style={styles.link} onPress={form.openSignUp}>
              {Auth.register}
            </CustomText>
          </View>
        </View>
      </CustomSafeAreaView>
      <SignInSteps chain={form.chain} />
    </SignInBackground>
  );
}

const signInStyles = (theme: ThemeMode) =>
  StyleSheet.create({
    ...ApplicationStyles.viewStyle,
    column: { flex: 1, justifyContent: 'center', gap: scale(28) },
    logo: { alignSelf: 'center', width: scale(190), height: scale(64) },
    card: {
      gap: scale(16),
      padding: scale(24),
      borderRadius: scale(24),
      backgroundColor: Colors[theme].background.card,
      ...ApplicationStyles.viewStyle.buttonShadow,
    },
    message: { color: Colors[theme].text.textSecondary, lineHeight: scale(20) },
    link: { color: Colors[theme].text.textBrand, textAlign: 'center' },
    signUp: { flexDirection: 'row', justifyContent: 'center' },
  });
