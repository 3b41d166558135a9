import { useState } from 'react';
import { CustomPopup } from '#/components/CustomPopup/CustomPopup';
import { AuthActions } from '#/features/signin/state/authSlice';
import { StringConst } from '#/localization/texts';
import { clearAuthTokens } from '#/services/session';
import { dispatch } from '#/services/store';
import { getRefreshToken } from '#/services/tokens';
import { Svgs } from '#/shell/icons';
import { Colors, scale, useTheme } from '#/shell/theme';

/** Ends the session here at once, whatever becomes of it at the service. */
export function signOutOfApplication() {
  const token = getRefreshToken();
  if (token) dispatch(AuthActions.qevLogoutRequest(token));
  clearAuthTokens();
}

interface Props {
  message?: string;
  onSignOut?: () => void;
}

/** The way out of account opening: an icon for the header, which asks first. */
export function SignOut({
  message = StringConst.Onboarding.logoutMessage,
  onSignOut = signOutOfApplication,
}: Props) {
  const { theme } = useTheme();
  const [isAsking, setAsking] = useState(false);
  return (
    <>
      <Svgs.LogoutIcon
        width={scale(28)}
        height={scale(28)}
        color={Colors[theme].text.textPrimary}
        aria-label={StringConst.Common.logout}
        onPress={() => setAsking(true)}
      />
      <CustomPopup
        visible={isAsking}
        title={StringConst.Common.logout}
        message={message}
        positiveLabel={StringConst.Onboarding.logout}
        onPositivePress={onSignOut}
        negativeLabel={StringConst.Onboarding.cancel}
        onClose={() => setAsking(false)}
      />
    </>
  );
}
