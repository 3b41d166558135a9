import { StyleSheet, View } from 'react-native';
import { CustomButton } from '#/components/CustomButton/CustomButton';
import { CustomHeader } from '#/components/CustomHeader/CustomHeader';
import { CustomPopup } from '#/components/CustomPopup/CustomPopup';
import { CustomSafeAreaView } from '#/components/CustomSafeAreaView/CustomSafeAreaView';
import { CustomText } from '#/components/CustomText/CustomText';
import { UpdatePopup } from '#/features/launch/components/UpdatePopup';
import { LoginDisclosure } from '#/features/signin/components/LoginDisclosure';
import { PromptAgain } from '#/features/signin/components/PromptAgain';
import { StringConst } from '#/localization/texts';
import { AppConst } from '#/shell/config';
import { Svgs } from '#/shell/icons';
import { canGoBack } from '#/shell/navigation';
import { Colors, scale, useTheme } from '#/shell/theme';
import { formStyles } from '../formStyles';
import { useConfigure2FA } from './useConfigure2FA';

const { Auth, Common, Permissions } = StringConst;
const labels = { FIRST: Common.iAcknowledgeContinue, SUBSEQUENT: Common.proceed };

export function Configure2FAScreen() {
  const { theme, styles } = useTheme(formStyles);
  const setUp = useConfigure2FA();
  const isBusy = setUp.isUserFirstLoginLoading || setUp.enableSecurity;
  return (
    <View style={styles.page}>
      <CustomHeader showBack={canGoBack()} />
      <CustomSafeAreaView scrollEnabled>
        <View style={styles.heading}>
          <CustomText role="heading" variant="h3">
            {Auth.enable2FASecurity}
          </CustomText>
          <CustomText variant="mediumL">{Auth.enable2FASecurityDescription}</CustomText>
        </View>
        <View style={picture.space}>
          <Svgs.EnableBiometric width={scale(260)} height={scale(260)} color={Colors[theme].text.textBrand} />
        </View>
      </CustomSafeAreaView>
      <View style={styles.footer}>
        <CustomButton isLoading={isBusy} disabled={isBusy} onPress={setUp.enableBiometricAuth}>
          {Auth.enableNow}
        </CustomButton>
      </View>
      <UpdatePopup
        visible={setUp.showForceUpdate}
        message={setUp.forceUpdateMessage}
        onUpdate={setUp.onForceUpdate}
      />
      <CustomPopup
        visible={setUp.showNoBiometricPopup}
        title={Auth.noBiometricFound}
        message={Auth.noBiometricFoundMessageNoPin}
        positiveLabel={Permissions.setting}
        onPositivePress={setUp.openAppSettings}
        negativeLabel={AppConst.isDevelopment ? Common.openApp : undefined}
        onNegativePress={setUp.openHomePage}
        onClose={setUp.closeNoBiometricPopup}
        closeOutsideTouch={false}
      />
      <LoginDisclosure step={setUp.agreementStep} labels={labels} onAccept={setUp.acceptAgreement} />
      <PromptAgain onRetry={setUp.retry} title={StringConst.ApiError.somethingWentWrong} />
    </View>
  );
}

const picture = StyleSheet.create({ space: { flex: 1, alignItems: 'center', justifyContent: 'center' } });
