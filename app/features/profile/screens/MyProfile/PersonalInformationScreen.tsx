import { View } from 'react-native';
import { CountrySelectionSheet } from '#/components/CountrySelectionSheet/CountrySelectionSheet';
import { CustomHeader } from '#/components/CustomHeader/CustomHeader';
import { CustomInput } from '#/components/CustomInput/CustomInput';
import { CustomSafeAreaView } from '#/components/CustomSafeAreaView/CustomSafeAreaView';
import { MediaOptionSelectionSheet } from '#/components/MediaOptionSelectionSheet/MediaOptionSelectionSheet';
import { profileScreenStyles } from '#/features/profile/screens/profileScreen.styles';
import { StringConst } from '#/localization/texts';
import { Svgs } from '#/shell/icons';
import { useTheme } from '#/shell/theme';
import { PersonPicture } from './PersonPicture';
import { usePersonalInfo } from './usePersonalInfo';

const { Common, Profile } = StringConst;

/** Who the person is, to be read only. */
export function PersonalInformationScreen() {
  const { styles } = useTheme(profileScreenStyles);
  const { user, account, ...person } = usePersonalInfo();
  const { firstName, middleName, lastName } = account ?? {};
  const fields = [
    [Common.firstName, firstName, Svgs.NameIcon],
    ...(middleName ? [[Common.middleName, middleName, Svgs.NameIcon] as const] : []),
    [Common.lastName, lastName, Svgs.NameIcon],
    [Common.phoneNumber, user?.getPhoneNumber, Svgs.IconPhone],
    [Common.email, user?.getEmailAddress, Svgs.EmailIcon],
  ] as const;
  return (
    <View style={styles.page}>
      <CustomHeader showBack showBackWarning={person.showBackWarning} title={Profile.personalInfo} />
      <CustomSafeAreaView scrollEnabled>
        <View style={styles.fields}>
          <PersonPicture size={120} name={user?.getFullName} picture={person.profileImage} />
          {fields.map(([label, value, icon]) => (
            <CustomInput
              key={label}
              disabled
              placeholder={label}
              defaultValue={value}
              leftIcon={{ icon }}
              style={styles.value}
            />
          ))}
        </View>
      </CustomSafeAreaView>
      <MediaOptionSelectionSheet
        visible={person.showFileSelection}
        supportedDocTypes={person.fileType}
        disableOptions={person.disableOptions}
        onClose={person.onClose}
        onSelected={person.onSelectedMedia}
      />
      <CountrySelectionSheet
        visible={person.isCountryPickerVisible}
        selectedOption={person.selectedCountry}
        onClose={person.onCountryPickerClose}
        onSelected={person.onCountrySelected}
      />
    </View>
  );
}
