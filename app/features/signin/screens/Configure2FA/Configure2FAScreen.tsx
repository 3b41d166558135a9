import { StyleSheet, View } from 'react-native';
import { CustomButton } from '#/components/CustomButton/CustomButton';
import { CustomPopup } from '#/components/CustomPopup/CustomPopup';
import { FormPage } from '#/components/FormPage/FormPage';
import { UpdatePopup } from '#/features/launch/components/UpdatePopup';
import { LoginDisclosure } from '#/features/signin/components/LoginDisclosure';
import { PromptAgain } from '#/features/signin/components/PromptAgain';
import { StringConst } from '#/localization/texts';
import { AppConst } from '#/shell/config';
import { Svgs } from '#/shell/icons';
import { canGoBack } from '#/shell/navigation';
import { Colors, scale, useTheme } from '#/shell/theme';
import { useConfigure2FA } from './useConfigure2FA';

const { Auth, Common, Permissions } = StringConst;
const labels = { FIRST: Common.iAcknowledgeContinue, SUBSEQUENT: Common.proceed };

export function Configure2FAScreen() {
  const { theme } = useTheme();
  const setUp = useConfigure2FA();
  const isBusy = setUp.isUserFirstLoginLoading || setUp.enableSecurity;
  return (
    <FormPage
      title={Auth.enable2FASecurity}
      text={Auth.enable2FASecurityDescription}
      showBack={canGoBack()}
      footer={
        <CustomButton isLoading={isBusy} disabled={isBusy} onPress={setUp.enableBiometricAuth}>
          {Auth.enableNow}
        </CustomButton>
      }
      overlays={
        <>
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
            onPositivePress={() => {
              // Whoever comes back with a finger enrolled goes on with the button beneath.
              setUp.closeNoBiometricPopup();
              setUp.openAppSettings();
            }}
            negativeLabel={AppConst.isDevelopment ? Common.openApp : undefined}
            onNegativePress={setUp.openHomePage}
            onClose={setUp.closeNoBiometricPopup}
            closeOutsideTouch={false}
          />
          <LoginDisclosure step={setUp.agreementStep} labels={labels} onAccept={setUp.acceptAgreement} />
          <PromptAgain onRetry={setUp.retry} title={StringConst.ApiError.somethingWentWrong} />
        </>
      }
    >
      <View style={styles.picture}>
        <Svgs.EnableBiometric width={scale(260)} height={scale(260)} color={Colors[theme].text.textBrand} />
      </View>
    </FormPage>
  );
}

const styles = StyleSheet.create({ picture: { alignItems: 'center', paddingTop: scale(60) } });
