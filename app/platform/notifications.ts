import * as Notifications from 'expo-notifications';

export interface LocalNotification {
  id: string;
  title: string;
  body: string;
  data: Record<string, unknown>;
  channel: string;
  /** The number on the app's icon; nothing leaves it as it is. */
  badge?: number;
  sound: string;
  color: string;
}

export interface Channel {
  id: string;
  name: string;
  sound: string;
  /** Comes up over what the person is looking at. */
  isUrgent: boolean;
}

const isPushed = ({ request }: Notifications.Notification) =>
  (request.trigger as { type?: string } | null)?.type === 'push';

// While the app is in front the system asks it what to show: its own notifications, not the messages they are made of.
Notifications.setNotificationHandler({
  handleNotification: async (notification) => {
    const isOwn = !isPushed(notification);
    return {
      shouldShowBanner: isOwn,
      shouldShowList: isOwn,
      shouldPlaySound: isOwn,
      shouldSetBadge: isOwn,
    };
  },
});

export const getBadge = () => Notifications.getBadgeCountAsync();
export const setBadge = (count: number) => Notifications.setBadgeCountAsync(count);

/** An Android phone sorts notifications by channel. One that exists keeps its importance. */
export async function createChannel({ id, name, sound, isUrgent }: Channel) {
  const { DEFAULT, HIGH } = Notifications.AndroidImportance;
  await Notifications.setNotificationChannelAsync(id, {
    name,
    // The usual sound has no file of its own.
    ...(sound !== 'default' && { sound }),
    importance: isUrgent ? HIGH : DEFAULT,
    showBadge: true,
    enableLights: true,
    lightColor: 'yellow',
    enableVibrate: true,
    vibrationPattern: [300, 500],
  });
}

export async function display({ id, channel, ...content }: LocalNotification) {
  await Notifications.scheduleNotificationAsync({
    identifier: id,
    content: { ...content, vibrate: [300, 500], autoDismiss: true },
    trigger: { channelId: channel },
  });
}

/** Takes a notification back, whether it waits or is shown. */
export async function cancel(id: string) {
  await Promise.all([
    Notifications.cancelScheduledNotificationAsync(id),
    Notifications.dismissNotificationAsync(id),
  ]);
}

export interface Press {
  data: Record<string, unknown>;
  /** The system itself had shown the message. */
  isPushed: boolean;
}

const readPress = ({ notification }: Notifications.NotificationResponse): Press => ({
  data: notification.request.content.data ?? {},
  isPushed: isPushed(notification),
});

/** Tells of presses on notifications. */
export function onPress(listener: (press: Press) => void) {
  const subscription = Notifications.addNotificationResponseReceivedListener((response) =>
    listener(readPress(response)),
  );
  return () => subscription.remove();
}

/** The press that opened the app. */
export function getOpeningPress(): Press | undefined {
  const response = Notifications.getLastNotificationResponse();
  return response ? readPress(response) : undefined;
}
