import { ScrollView, StyleSheet, View } from 'react-native';
import { CustomHeader } from '#/components/CustomHeader/CustomHeader';
import { CustomText } from '#/components/CustomText/CustomText';
import { Divider } from '#/components/Divider/Divider';
import { ProfileOption } from '#/features/profile/screens/ProfileOption/ProfileOption';
import { profileScreenStyles } from '#/features/profile/screens/profileScreen.styles';
import { profileOptions } from '#/features/profile/state/menus';
import { StringConst } from '#/localization/texts';
import { Svgs } from '#/shell/icons';
import { navigateWithPush } from '#/shell/navigation';
import { AppRoute } from '#/shell/routes';
import { Colors, scale, useTheme } from '#/shell/theme';
import { PersonPicture } from './PersonPicture';
import { usePersonalInfo } from './usePersonalInfo';

/** Who is signed in, and what they can do with their account. */
export function MyProfileScreen() {
  const { styles } = useTheme(profileScreenStyles);
  return (
    <View style={styles.page}>
      <CustomHeader showBack title={StringConst.More.myProfile} />
      <ScrollView contentContainerStyle={styles.rows}>
        <ProfileHeaderView />
        {profileOptions.map(({ title, buttonsData }) => (
          <View key={title} style={styles.section}>
            <Divider style={styles.divider} />
            {buttonsData.map((row) => (
              <ProfileOption key={row.routeName} {...row} />
            ))}
          </View>
        ))}
      </ScrollView>
    </View>
  );
}

const joined = (...names: (string | undefined)[]) => names.filter(Boolean).join(' ');

function ProfileHeaderView() {
  const { theme } = useTheme();
  const { account, profileImage } = usePersonalInfo();
  const { firstName, middleName, lastName, accountNumber } = account ?? {};
  const { textBrand, textSecondary } = Colors[theme].text;
  return (
    <View style={headerStyles.row}>
      <PersonPicture size={56} name={joined(firstName, lastName)} picture={profileImage} />
      <View style={headerStyles.names}>
        <CustomText variant="h5">{joined(firstName, middleName, lastName)}</CustomText>
        <CustomText color={textSecondary}>{accountNumber}</CustomText>
      </View>
      <Svgs.ProfileEditIcon
        width={scale(24)}
        height={scale(24)}
        color={textBrand}
        aria-label={StringConst.Common.edit}
        onPress={() => navigateWithPush(AppRoute.PERSONAL_INFORMATION)}
      />
    </View>
  );
}

const headerStyles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: scale(20) },
  names: { flex: 1, gap: scale(10) },
});
