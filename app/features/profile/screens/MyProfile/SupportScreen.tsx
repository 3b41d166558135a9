import { View } from 'react-native';
import { CustomHeader } from '#/components/CustomHeader/CustomHeader';
import { ProfileOption } from '#/features/profile/screens/ProfileOption/ProfileOption';
import { profileScreenStyles } from '#/features/profile/screens/profileScreen.styles';
import { settingsOptions } from '#/features/profile/state/menus';
import { StringConst } from '#/localization/texts';
import { useTheme } from '#/shell/theme';

/** What can be set: nothing yet, but the language that the app speaks is named. */
export function SupportScreen() {
  const { styles } = useTheme(profileScreenStyles);
  return (
    <View style={styles.page}>
      <CustomHeader showBack title={StringConst.More.setting} />
      <View style={styles.rows}>
        {settingsOptions.map((row) => (
          <ProfileOption key={row.routeName} {...row} />
        ))}
      </View>
    </View>
  );
}
