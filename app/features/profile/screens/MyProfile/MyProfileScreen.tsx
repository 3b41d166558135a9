import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { AgreementFloatingPopUp } from '#/components/AgreementFloatingPopUp/AgreementFloatingPopUp';
import { CustomHeader } from '#/components/CustomHeader/CustomHeader';
import { CustomPopup } from '#/components/CustomPopup/CustomPopup';
import { CustomText } from '#/components/CustomText/CustomText';
import { Divider } from '#/components/Divider/Divider';
import { ProfileOption } from '#/features/profile/screens/ProfileOption';
import { profileScreenStyles } from '#/features/profile/screens/profileScreen.styles';
import { profileOptions } from '#/features/profile/state/menus';
import { signOut } from '#/features/signin/state/signOut';
import { UserSelector } from '#/features/signin/state/userSlice';
import { StringConst } from '#/localization/texts';
import { useAppSelector } from '#/services/store';
import { DEFAULT_VALUE } from '#/shell/constants';
import { downloadPDF } from '#/shell/downloads';
import { Svgs } from '#/shell/icons';
import { navigateWithPush } from '#/shell/navigation';
import { AppRoute } from '#/shell/routes';
import { Colors, scale, useTheme } from '#/shell/theme';
import { Initials } from './Initials';

const { Common, More, Profile } = StringConst;
const TRANSFER_FORM = 'Transfer_Initiation_Form.pdf';

/** Who is signed in, and what they can do with their account. */
export function MyProfileScreen() {
  const { styles } = useTheme(profileScreenStyles);
  const [asked, setAsked] = useState<string>();
  const close = () => setAsked(undefined);
  const ownWays = new Map<string, () => void>(
    [AppRoute.LOGOUT, AppRoute.TRANSFER_ACCOUNT].map((route) => [route, () => setAsked(route)]),
  );
  return (
    <View style={styles.page}>
      <CustomHeader showBack title={More.myProfile} />
      <ScrollView contentContainerStyle={styles.rows}>
        <ProfileHeaderView />
        {profileOptions.map(({ title, buttonsData }) => (
          <View key={title}>
            <Divider />
            {buttonsData.map((row) => (
              <ProfileOption key={row.routeName} {...row} onPress={ownWays.get(row.routeName)} />
            ))}
          </View>
        ))}
      </ScrollView>
      <CustomPopup
        visible={asked === AppRoute.LOGOUT}
        title={Common.logout}
        message={Common.logoutMessage}
        positiveLabel={Common.yes}
        onPositivePress={signOut}
        negativeLabel={Common.no}
        onClose={close}
      />
      <AgreementFloatingPopUp
        showPopup={asked === AppRoute.TRANSFER_ACCOUNT}
        uri={DEFAULT_VALUE.agreementBaseURL}
        pdfLinkTitle="tif.html"
        buttonTitle={Profile.downloadTIF}
        onSuccess={() => downloadPDF(DEFAULT_VALUE.TIFDownloadFormUrl, TRANSFER_FORM)}
        onClose={close}
        disableBlur
      />
    </View>
  );
}

function ProfileHeaderView() {
  const { theme } = useTheme();
  const account = useAppSelector(UserSelector.getAccount);
  const { firstName, middleName, lastName, accountNumber } = account ?? {};
  const { textBrand, textSecondary } = Colors[theme].text;
  return (
    <View style={headerStyles.row}>
      <Initials size={56} />
      <View style={headerStyles.names}>
        <CustomText variant="h5">{[firstName, middleName, lastName].filter(Boolean).join(' ')}</CustomText>
        <CustomText color={textSecondary}>{accountNumber}</CustomText>
      </View>
      <Svgs.ProfileEditIcon
        width={scale(24)}
        height={scale(24)}
        color={textBrand}
        aria-label={Common.edit}
        onPress={() => navigateWithPush(AppRoute.PERSONAL_INFORMATION)}
      />
    </View>
  );
}

const headerStyles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: scale(20) },
  names: { flex: 1, gap: scale(10) },
});
