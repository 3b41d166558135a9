/*
 * Shows a list of settings made from the texts for notifications, in the same page style as the
 * notifications themselves.
 */
import { View } from 'react-native';
import { CustomHeader } from '#/components/CustomHeader/CustomHeader';
import { CustomSafeAreaView } from '#/components/CustomSafeAreaView/CustomSafeAreaView';
import { SettingList } from '#/features/profile/components/SettingList';
import { StringConst } from '#/localization/texts';
import { useTheme } from '#/shell/theme';
import { notificationsScreenStyles } from './Notifications.styles';

/**
 * Made once at load. A text's key becomes the option's id and the text its label, so a new text
 * adds a setting and a renamed key changes an id.
 */
const notificationSettingsOptions = Object.entries(StringConst.Notification).map(([id, value]) => ({
  id,
  value,
}));

/** What a person would like to be told of. */
export function NotificationsSettingsScreen() {
  const { styles } = useTheme(notificationsScreenStyles);
  return (
    <View style={styles.page}>
      <CustomHeader showBack title={StringConst.Home.notification} />
      <CustomSafeAreaView scrollEnabled bounces>
        <SettingList options={notificationSettingsOptions} />
      </CustomSafeAreaView>
    </View>
  );
}
