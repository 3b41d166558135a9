import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { OnboardingActions } from '#/features/onboarding/state/onboardingSlice';
import type { MenuRow } from '#/features/profile/state/menus';
import { MiddleWareAuthenticateTokenResponse } from '#/features/signin/state/answers';
import { AuthActions } from '#/features/signin/state/authSlice';
import { StringConst } from '#/localization/texts';
import { dispatch } from '#/services/store';
import { Svgs } from '#/shell/icons';
import { AppRoute } from '#/shell/routes';
import { ProfileOption } from './ProfileOption';

const { Common, Profile } = StringConst;

const rows: readonly MenuRow[] = [
  {
    buttonTitle: Common.downloadApplication,
    icon: Svgs.DocumentIcon,
    routeName: AppRoute.DOWNLOAD_APPLICATION,
  },
  { buttonTitle: Common.signW8BEN, icon: Svgs.DocumentIcon, routeName: AppRoute.SIGN_W8 },
  {
    buttonTitle: Profile.darkMode,
    icon: Svgs.SettingsIcon,
    routeName: AppRoute.DARK_MODE,
    isHideArrow: true,
  },
  { buttonTitle: Profile.language, icon: Svgs.LanguageIcon, routeName: AppRoute.LANGUAGE, isHideArrow: true },
];

/** Somebody who may trade. */
function signIn() {
  const response = new MiddleWareAuthenticateTokenResponse();
  dispatch(AuthActions.middlewareAuthenticateToken.fulfilled({ response, request: '' }, '', ''));
}

function Rows({ isDownloading = false }) {
  useState(() => {
    signIn();
    dispatch(OnboardingActions.setDownloadApplicationLoading(isDownloading));
  });
  return (
    <View style={styles.rows}>
      {rows.map((row) => (
        <ProfileOption key={row.routeName} {...row} />
      ))}
    </View>
  );
}

/** The rows that no menu has yet. */
const samples = { Further: () => <Rows />, Downloading: () => <Rows isDownloading /> };

const styles = StyleSheet.create({ rows: { gap: 24, padding: 24 } });

export default samples;
