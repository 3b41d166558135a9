import { View } from 'react-native';
import { ActionResultView } from '#/components/ActionResultView/ActionResultView';
import { CustomHeader } from '#/components/CustomHeader/CustomHeader';
import { CustomSafeAreaView } from '#/components/CustomSafeAreaView/CustomSafeAreaView';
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
      <CustomSafeAreaView scrollEnabled style={styles.page}>
        <ActionResultView
          isFail
          title={Profile.closeAccountTitle}
          message={
            <>
              {Profile.closeYourAccountLabelPrefix}
              <CustomText variant="boldL">{`${AppConst.helpEmail} `}</CustomText>
              {Profile.closeYourAccountLabelPreSuffix}
            </>
          }
        >
          <CustomText variant="regularL" textAlign="center">
            {Profile.closeYourAccountLabelSuffix}
          </CustomText>
        </ActionResultView>
      </CustomSafeAreaView>
    </View>
  );
}
