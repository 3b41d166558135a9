import { CustomButton } from '#/components/CustomButton/CustomButton';
import { FormPage } from '#/components/FormPage/FormPage';
import { OTPView } from '#/components/OTPView/OTPView';
import { SignInSteps } from '#/features/signin/components/SignInSteps';
import { StringConst } from '#/localization/texts';
import { COMMON_VALUE } from '#/shell/constants';
import { useVerifyOTP } from './useVerifyOTP';

const { Auth, Common } = StringConst;

export function VerifyOTPScreen() {
  const { otp, setOTP, isLoading, isLeading, oTPViewRef, onResendOTPPress, onVerifyPress, chain } =
    useVerifyOTP();
  const isWhole = otp.length >= COMMON_VALUE.otpPinLength;
  return (
    <FormPage
      title={Auth.youGotEmail}
      text={Auth.otpMessage}
      isLeading={isLeading}
      footer={
        <CustomButton isLoading={isLoading} disabled={isLoading || !isWhole} onPress={onVerifyPress}>
          {Common.confirm}
        </CustomButton>
      }
      overlays={<SignInSteps chain={chain} />}
    >
      <OTPView ref={oTPViewRef} setOTP={setOTP} onResendOTPPress={onResendOTPPress} />
    </FormPage>
  );
}
