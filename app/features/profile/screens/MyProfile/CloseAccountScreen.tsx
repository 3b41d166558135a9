import { View } from 'react-native';
import { CustomHeader } from '#/components/CustomHeader/CustomHeader';
import { CustomText } from '#/components/CustomText/CustomText';
import { profileScreenStyles } from '#/features/profile/screens/profileScreen.styles';
import { StringConst } from '#/localization/texts';
import { AppConst } from '#/shell/config';
import { useTheme } from '#/shell/theme';

const { Profile } = StringConst;

/** Says who closes an account. */
export function CloseAccountScreen() {
  const { styles } = useTheme(profileScreenStyles);
  return (
    <View style={styles.page}>
      <CustomHeader showBack title={Profile.closeYourAccount} />
      <View style={styles.message}>
        <CustomText role="heading" variant="h4" textAlign="center">
          {Profile.closeAccountTitle}
        </CustomText>
        <CustomText variant="regularL" textAlign="center">
          {Profile.closeYourAccountLabelPrefix}
          <CustomText variant="boldL">{`${AppConst.helpEmail} `}</CustomText>
          {Profile.closeYourAccountLabelPreSuffix}
        </CustomText>
        <CustomText variant="regularL" textAlign="center">
          {Profile.closeYourAccountLabelSuffix}
        </CustomText>
      </View>
    </View>
  );
}
