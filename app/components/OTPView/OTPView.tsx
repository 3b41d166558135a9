import { type Ref, useState } from 'react';
import { Keyboard, View } from 'react-native';
import { CustomText } from '#/components/CustomText/CustomText';
import { StringConst } from '#/localization/texts';
import { COMMON_VALUE } from '#/shell/constants';
import { useTheme } from '#/shell/theme';
import { DigitBoxes } from './DigitBoxes';
import { otpViewStyles } from './OTPView.styles';
import { type OTPViewHandle, useOtp } from './useOtp';

export type { OTPViewHandle };

interface OTPViewProps {
  ref?: Ref<OTPViewHandle>;
  /** Lets the countdown run. */
  startTimer?: boolean;
  setOTP?: (code: string) => void;
  onResendOTPPress?: () => unknown;
}

const { Auth, Common } = StringConst;

/** The entry of a code from an e-mail, and the way to another one after a minute. */
export function OTPView({ ref, startTimer = true, setOTP, onResendOTPPress }: OTPViewProps) {
  const { styles } = useTheme(otpViewStyles);
  const [code, setCode] = useState('');
  const { timerCount, enableResend } = useOtp(startTimer, () => setCode(''), ref);
  return (
    <View style={styles.container}>
      <DigitBoxes
        length={COMMON_VALUE.otpPinLength}
        label={Common.code}
        value={code}
        onChange={(typed) => {
          setCode(typed);
          setOTP?.(typed);
        }}
        // What sends the code may lie beneath the keyboard, and a keyboard of digits has no key that closes it.
        onFilled={Keyboard.dismiss}
      />
      <View style={styles.texts}>
        <CustomText variant="mediumXL" textAlign="center">
          {Auth.notReceivedEmail}
        </CustomText>
        {enableResend ? (
          <CustomText role="link" variant="boldXL" style={styles.brand} onPress={() => onResendOTPPress?.()}>
            {Common.resend}
          </CustomText>
        ) : (
          <CustomText variant="mediumXL" textAlign="center">
            {Auth.resendCodeIn}
            <CustomText variant="mediumXL" style={styles.brand}>{`${timerCount} s`}</CustomText>
          </CustomText>
        )}
      </View>
    </View>
  );
}
