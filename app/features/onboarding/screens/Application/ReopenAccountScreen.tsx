import { Image, StyleSheet, View } from 'react-native';
import { CustomButton } from '#/components/CustomButton/CustomButton';
import { CustomHeader } from '#/components/CustomHeader/CustomHeader';
import { CustomSafeAreaView } from '#/components/CustomSafeAreaView/CustomSafeAreaView';
import { CustomText } from '#/components/CustomText/CustomText';
import { Footer } from '#/features/onboarding/components/Footer';
import { SignOut } from '#/features/onboarding/components/SignOut';
import { checkExistingApplication } from '#/features/onboarding/state/applications';
import { StringConst } from '#/localization/texts';
import { Svgs } from '#/shell/icons';
import { Images } from '#/shell/images';
import { ApplicationStyles, Colors, scale, useTheme } from '#/shell/theme';
import { applicationListStyles } from './application.styles';

const { Onboarding } = StringConst;

/** For somebody whose account was closed: the way to a new one. */
export function ReopenAccountScreen() {
  const { styles, theme } = useTheme(applicationListStyles);
  return (
    <View style={styles.page}>
      <CustomHeader
        ImageComponent={<Image source={Images.appLogo} style={local.logo} />}
        rightComponent={<SignOut />}
      />
      <CustomSafeAreaView scrollEnabled>
        <View style={styles.status}>
          <Svgs.ReopenAccountIcon width={350} height={300} color={Colors[theme].background.bgBrand} />
          <CustomText role="heading" variant="h3" style={styles.centred}>
            {Onboarding.reopenYourAccount}
          </CustomText>
          <CustomText variant="mediumL" style={styles.centred}>
            {Onboarding.yourAccountClosed}
          </CustomText>
        </View>
      </CustomSafeAreaView>
      <Footer>
        <CustomButton style={local.button} onPress={checkExistingApplication}>
          {Onboarding.continueWithOnboarding}
        </CustomButton>
      </Footer>
    </View>
  );
}

const local = StyleSheet.create({
  logo: { width: scale(150), height: scale(60), resizeMode: 'contain' },
  button: ApplicationStyles.viewStyle.buttonInRow,
});
