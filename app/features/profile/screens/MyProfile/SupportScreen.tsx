import { View } from 'react-native';
import { CustomHeader } from '#/components/CustomHeader/CustomHeader';
import { ProfileOption } from '#/features/profile/screens/ProfileOption';
import { profileScreenStyles } from '#/features/profile/screens/profileScreen.styles';
import { settingsOptions } from '#/features/profile/state/menus';
import { i18n } from '#/localization/i18n';
import { StringConst } from '#/localization/texts';
import { useTheme } from '#/shell/theme';

const { More, Profile } = StringConst;

/** The language that the app speaks, which is the device's. */
export function SupportScreen() {
  const { styles } = useTheme(profileScreenStyles);
  return (
    <View style={styles.page}>
      <CustomHeader showBack title={More.setting} />
      <View style={styles.rows}>
        {settingsOptions.map((row) => (
          <ProfileOption
            key={row.routeName}
            {...row}
            onPress={() => undefined}
            value={i18n.language === 'en' ? Profile.english : ''}
          />
        ))}
      </View>
    </View>
  );
}
