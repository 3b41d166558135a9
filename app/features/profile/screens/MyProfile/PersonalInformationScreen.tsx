import { View } from 'react-native';
import { CustomHeader } from '#/components/CustomHeader/CustomHeader';
import { CustomInput } from '#/components/CustomInput/CustomInput';
import { CustomSafeAreaView } from '#/components/CustomSafeAreaView/CustomSafeAreaView';
import { profileScreenStyles } from '#/features/profile/screens/profileScreen.styles';
import { AuthSelectors } from '#/features/signin/state/authSlice';
import { UserSelector } from '#/features/signin/state/userSlice';
import { StringConst } from '#/localization/texts';
import { useAppSelector } from '#/services/store';
import { Svgs } from '#/shell/icons';
import { useTheme } from '#/shell/theme';
import { Initials } from './Initials';

const { Common, Profile } = StringConst;

/** Who the person is, to be read only. */
export function PersonalInformationScreen() {
  const { styles } = useTheme(profileScreenStyles);
  const { firstName, middleName, lastName } = useAppSelector(UserSelector.getAccount) ?? {};
  const user = useAppSelector(AuthSelectors.getUser);
  const fields = [
    [Common.firstName, firstName, Svgs.NameIcon],
    ...(middleName ? [[Common.middleName, middleName, Svgs.NameIcon] as const] : []),
    [Common.lastName, lastName, Svgs.NameIcon],
    [Common.phoneNumber, user?.getPhoneNumber, Svgs.IconPhone],
    [Common.email, user?.getEmailAddress, Svgs.EmailIcon],
  ] as const;
  return (
    <View style={styles.page}>
      <CustomHeader showBack title={Profile.personalInfo} />
      <CustomSafeAreaView scrollEnabled>
        <View style={styles.fields}>
          <Initials size={120} />
          {fields.map(([label, value, icon]) => (
            <CustomInput key={label} disabled placeholder={label} defaultValue={value} leftIcon={{ icon }} />
          ))}
        </View>
      </CustomSafeAreaView>
    </View>
  );
}
