import { useState } from 'react';
import { CustomPopup } from '#/components/CustomPopup/CustomPopup';
import { signOut } from '#/features/signin/state/signOut';
import { StringConst } from '#/localization/texts';
import { Svgs } from '#/shell/icons';
import { Colors, scale, useTheme } from '#/shell/theme';

interface Props {
  message?: string;
  onSignOut?: () => unknown;
}

/** The way out of account opening: an icon for the header, which asks first. */
export function SignOut({ message = StringConst.Onboarding.logoutMessage, onSignOut = signOut }: Props) {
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
