/*
 * Shows the notifications as cards under a header that leads to their settings. The list isn't
 * handed its items but a selector, `getNotifications`, from which it takes them. As nothing is
 * fetched, the hook tells the list through a ref, once after mounting, that loading is over.
 */
import { View } from 'react-native';
import { CustomFlatList } from '#/components/CustomFlatList/CustomFlatList';
import { CustomHeader } from '#/components/CustomHeader/CustomHeader';
import { CustomText } from '#/components/CustomText/CustomText';
import { PressableOpacity } from '#/components/PressableOpacity/PressableOpacity';
import { type Notification, NotificationSelectors } from '#/features/notifications/state/notificationSlice';
import { StringConst } from '#/localization/texts';
import { Svgs } from '#/shell/icons';
import { navigateWithPush } from '#/shell/navigation';
import { AppRoute } from '#/shell/routes';
import { Colors, scale, useTheme } from '#/shell/theme';
import { notificationsScreenStyles } from './Notifications.styles';
import { useNotifications } from './useNotifications';

/** What the app has told the person. */
export function NotificationsScreen() {
  const { theme, styles } = useTheme(notificationsScreenStyles);
  // This is the hook from this folder, not the one of the same name in the state folder that
  // receives push messages. The ref has to reach the list below: while it is null, the hook's call
  // is skipped without an error.
  const { flatListRef } = useNotifications();
  const settings = (
    <Svgs.SettingsIcon
      width={scale(28)}
      height={scale(28)}
      aria-label={StringConst.More.setting}
      color={Colors[theme].text.textPrimary}
      onPress={() => navigateWithPush(AppRoute.NOTIFICATION_SETTINGS)}
    />
  );
  // A notification carries no id, so its position serves as key. That holds as long as items don't
  // move; one added at the top would take over the key, and with it any state, of the card that
  // stood there.
  return (
    <View style={styles.page}>
      <CustomHeader showBack title={StringConst.Home.notification} rightComponent={settings} />
      <CustomFlatList
        ref={flatListRef}
        selector={NotificationSelectors.getNotifications}
        emptyStateScreenType="Notification"
        keyExtractor={(_, index) => String(index)}
        renderItem={({ item }) => <NotificationCard notification={item} />}
        containerStyle={styles.fill}
        contentContainerStyle={styles.list}
      />
    </View>
  );
}

/**
 * Kept as a component of its own so that it can call `useTheme` for itself; `renderItem` passes it
 * just the notification.
 */
function NotificationCard({ notification }: { notification: Notification }) {
  const { styles } = useTheme(notificationsScreenStyles);
  // `fill` gives the title and date the width that the circle leaves.
  return (
    <PressableOpacity role="article" style={styles.card}>
      <View style={styles.top}>
        <View style={styles.picture} />
        <View style={styles.fill}>
          <CustomText variant="h6">{notification.getTitle}</CustomText>
          <CustomText variant="mediumM" style={styles.quiet}>
            {notification.getDate}
          </CustomText>
        </View>
      </View>
      <CustomText variant="regularM" style={styles.quiet}>
        {notification.getDescription}
      </CustomText>
    </PressableOpacity>
  );
}
