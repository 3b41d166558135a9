import { Image, StyleSheet, View } from 'react-native';
import { CustomButton } from '#/components/CustomButton/CustomButton';
import { CustomHeader } from '#/components/CustomHeader/CustomHeader';
import { CustomSafeAreaView } from '#/components/CustomSafeAreaView/CustomSafeAreaView';
import { CustomText } from '#/components/CustomText/CustomText';
import { SignOut } from '#/features/onboarding/components/SignOut';
import { StringConst } from '#/localization/texts';
import { clearAuthTokens } from '#/services/session';
import { AppConst } from '#/shell/config';
import { scale, useTheme } from '#/shell/theme';
import { applicationListStyles } from './application.styles';
import { useApplicationStatus } from './useApplicationStatus';

const { Auth, Common, Onboarding } = StringConst;

/** Where a submitted application stands. Once it is approved, a new sign-in leads into the app. */
export function ApplicationStatusScreen() {
  const { styles, theme } = useTheme(applicationListStyles);
  const status = useApplicationStatus(theme);
  const support = status.isUnderReview ? Onboarding.reviewNote : Onboarding.rejectedSupport;
  return (
    <View style={styles.page}>
      <CustomHeader
        title={Onboarding.onboardingUpdate}
        rightComponent={<SignOut message={Common.logoutMessage} onSignOut={clearAuthTokens} />}
      />
      <CustomSafeAreaView scrollEnabled>
        <View style={styles.status}>
          <Image source={status.image} style={local.picture} />
          <View style={[styles.pill, { backgroundColor: status.bgColor }]}>
            <CustomText variant="semiBoldM" color={status.textColor}>
              {status.label}
            </CustomText>
          </View>
          <CustomText role="heading" variant="h4" style={styles.centred}>
            {status.title}
          </CustomText>
          <CustomText variant="mediumL" style={styles.centred}>
            {`${Onboarding.yourApplicationNumber} `}
            <CustomText variant="boldL">{status.activeApplication.appUid}</CustomText>
          </CustomText>
          {(status.isUnderReview || status.isRejected) && (
            <CustomText variant="mediumM" style={styles.support}>
              {support}
              <CustomText variant="boldM">{AppConst.helpEmail}</CustomText>
              {Onboarding.forAssistance}
            </CustomText>
          )}
          {status.isApproved && (
            <CustomButton style={local.button} onPress={clearAuthTokens}>
              {Auth.signIn}
            </CustomButton>
          )}
        </View>
      </CustomSafeAreaView>
    </View>
  );
}

const local = StyleSheet.create({
  button: { alignSelf: 'stretch' },
  picture: { width: scale(180), height: scale(180), resizeMode: 'contain' },
});
