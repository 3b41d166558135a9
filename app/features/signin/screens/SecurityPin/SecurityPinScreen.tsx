import { useRef } from 'react';
import { Image, Keyboard, StyleSheet, View } from 'react-native';
import { CustomButton } from '#/components/CustomButton/CustomButton';
import { CustomSafeAreaView } from '#/components/CustomSafeAreaView/CustomSafeAreaView';
import { CustomText } from '#/components/CustomText/CustomText';
import { formStyles } from '#/components/FormPage/formStyles';
import { DigitBoxes, type DigitBoxesHandle } from '#/components/OTPView/DigitBoxes';
import { SignInBackground } from '#/features/signin/components/SignInBackground';
import { StringConst } from '#/localization/texts';
import { COMMON_VALUE } from '#/shell/constants';
import { Images } from '#/shell/images';
import { scale, useTheme } from '#/shell/theme';
import { useSecurityPin } from './useSecurityPin';

const { Auth, Common } = StringConst;

export function SecurityPinScreen() {
  const { styles } = useTheme(formStyles);
  const refFirst = useRef<DigitBoxesHandle>(null);
  const refSecond = useRef<DigitBoxesHandle>(null);
  const form = useSecurityPin();
  return (
    <SignInBackground>
      <CustomSafeAreaView scrollEnabled>
        <View style={styles.form}>
          <Image source={Images.appLogo} resizeMode="contain" aria-label="Lumeno" style={pinStyles.logo} />
          <CustomText role="heading" variant="h3" textAlign="center">
            {form.title}
          </CustomText>
          <CustomText variant="mediumL" textAlign="center">
            {form.message}
          </CustomText>
          {!form.isLoginFlow && <CustomText variant="semiBoldL">{Auth.setNewPIN}</CustomText>}
          <DigitBoxes
            ref={refFirst}
            length={COMMON_VALUE.securityPinCount}
            label={form.title}
            isHidden
            autoFocus
            value={form.pin}
            onChange={form.setPin}
            onFilled={async (typed) => {
              if (!form.isLoginFlow) return refSecond.current?.focus();
              Keyboard.dismiss();
              if (!(await form.onSubmit(typed))) refFirst.current?.focus();
            }}
          />
          {!form.isLoginFlow && (
            <>
              <CustomText variant="semiBoldL">{Auth.reEnterNewPIN}</CustomText>
              <DigitBoxes
                ref={refSecond}
                length={COMMON_VALUE.securityPinCount}
                label={Auth.reEnterNewPIN}
                isHidden
                value={form.confirmPin}
                onChange={form.setConfirmPin}
                onFilled={Keyboard.dismiss}
              />
            </>
          )}
          <CustomButton
            isLoading={form.loading}
            disabled={form.buttonDisabled || form.loading}
            onPress={() => form.onSubmit()}
          >
            {Common.confirm}
          </CustomButton>
          {form.isLoginFlow && (
            <CustomText
              role="link"
              variant="boldL"
              textAlign="center"
              style={styles.link}
              onPress={form.navigateToResetPin}
            >
              {Auth.forgotPin}
            </CustomText>
          )}
        </View>
      </CustomSafeAreaView>
    </SignInBackground>
  );
}

const pinStyles = StyleSheet.create({ logo: { alignSelf: 'center', width: scale(190), height: scale(64) } });
