import { View } from 'react-native';
import { CustomButton } from '#/components/CustomButton/CustomButton';
import { CustomHeader } from '#/components/CustomHeader/CustomHeader';
import { CustomSafeAreaView } from '#/components/CustomSafeAreaView/CustomSafeAreaView';
import { CustomText } from '#/components/CustomText/CustomText';
import { OTPView } from '#/components/OTPView/OTPView';
import { SignInSteps } from '#/features/signin/components/SignInSteps';
import { StringConst } from '#/localization/texts';
import { COMMON_VALUE } from '#/shell/constants';
import { useTheme } from '#/shell/theme';
import { formStyles } from '../formStyles';
import { useVerifyOTP } from './useVerifyOTP';

export function VerifyOTPScreen() {
  const { styles } = useTheme(formStyles);
  const { otp, setOTP, isLoading, oTPViewRef, onResendOTPPress, onVerifyPress, chain } = useVerifyOTP();
  return (
    <View style={styles.page}>
      <CustomHeader showBack />
      <CustomSafeAreaView scrollEnabled>
        <View style={styles.form}>
          <View style={styles.heading}>
            <CustomText role="heading" variant="h3">
              {StringConst.Auth.youGotEmail}
            </CustomText>
            <CustomText variant="mediumXL">{StringConst.Auth.otpMessage}</CustomText>
          </View>
          <OTPView ref={oTPViewRef} setOTP={setOTP} onResendOTPPress={onResendOTPPress} />
        </View>
      </CustomSafeAreaView>
      <View style={styles.footer}>
        <CustomButton
          isLoading={isLoading}
          disabled={isLoading || otp.length < COMMON_VALUE.otpPinLength}
          onPress={onVerifyPress}
        >
          {StringConst.Common.confirm}
        </CustomButton>
      </View>
      <SignInSteps chain={chain} />
    </View>
  );
}
