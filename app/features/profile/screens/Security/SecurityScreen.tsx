import { StyleSheet, View } from 'react-native';
import { CustomButton } from '#/components/CustomButton/CustomButton';
import { CustomHeader } from '#/components/CustomHeader/CustomHeader';
import { CustomSafeAreaView } from '#/components/CustomSafeAreaView/CustomSafeAreaView';
import { CustomText } from '#/components/CustomText/CustomText';
import { SettingList, settingStyles } from '#/features/profile/components/SettingList';
import { profileScreenStyles } from '#/features/profile/screens/profileScreen.styles';
import { StringConst } from '#/localization/texts';
import { Svgs } from '#/shell/icons';
import { Colors, scale, useTheme } from '#/shell/theme';

const { Profile, Security } = StringConst;
const switches = [Security.rememberMe, Security.biometricId, Security.faceId];

/** The place of the settings that protect an account: none of them has an effect yet. */
export function SecurityScreen() {
  const { theme, styles } = useTheme(profileScreenStyles);
  return (
    <View style={styles.page}>
      <CustomHeader showBack title={Profile.security} />
      <CustomSafeAreaView scrollEnabled bounces>
        <SettingList options={switches.map((text) => ({ id: text, value: text }))} />
        <View style={settingStyles.row}>
          <CustomText variant="semiBoldXL" style={settingStyles.text}>
            {Security.twoFA}
          </CustomText>
          <Svgs.ArrowRightIcon width={scale(24)} height={scale(24)} color={Colors[theme].text.textBrand} />
        </View>
        <CustomButton variant="secondary" style={ownStyles.button}>
          {Security.changePin}
        </CustomButton>
      </CustomSafeAreaView>
    </View>
  );
}

const ownStyles = StyleSheet.create({ button: { marginTop: scale(24) } });
