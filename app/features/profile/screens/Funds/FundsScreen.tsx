import { ScrollView, View } from 'react-native';
import { CustomHeader } from '#/components/CustomHeader/CustomHeader';
import { ProfileOption } from '#/features/profile/screens/ProfileOption/ProfileOption';
import { profileScreenStyles } from '#/features/profile/screens/profileScreen.styles';
import { fundOptions } from '#/features/profile/state/menus';
import { StringConst } from '#/localization/texts';
import { useTheme } from '#/shell/theme';

/** The ways to the person's money. */
export function FundsScreen() {
  const { styles } = useTheme(profileScreenStyles);
  return (
    <View style={styles.page}>
      <CustomHeader showBack title={StringConst.More.funds} />
      <ScrollView contentContainerStyle={styles.rows}>
        {fundOptions.map((option) => (
          <ProfileOption key={option.routeName} {...option} />
        ))}
      </ScrollView>
    </View>
  );
}
