import { getTimeStampForUniqueID } from '#/localization/dates';
import { platform } from '#/platform/device';
import * as notifications from '#/platform/notifications';
import type { PushMessage } from '#/platform/push';
import { AppConst } from '#/shell/config';
import { Colors, type ThemeMode } from '#/shell/theme';

const CHANNEL = 'default';

let badge: Promise<unknown> = Promise.resolve();

/** One change after the other, or messages that come together would count as one. */
function changeBadge(by: number) {
  badge = badge
    .then(async () => notifications.setBadge(Math.max(0, (await notifications.getBadge()) + by)))
    .catch(() => undefined);
  return badge;
}

/** A pressed notification counts as read when it names what it was about. It opens no screen. */
async function handleRedirection(data?: Readonly<Record<string, unknown>>) {
  if (data?.id) await changeBadge(-1);
}

let isListening = false;

// Once for all notifications: each further listener would lower the badge again.
function listenToPresses() {
  if (isListening) return;
  isListening = true;
  notifications.onPress(({ data, isPushed }) => {
    if (!isPushed) handleRedirection(data);
  });
}

/** Shows a push message on the device. One that comes while the app is in front may cover what is there. */
async function showNotification(message?: PushMessage, isForeground = false, theme: ThemeMode = 'light') {
  if (!message) return;
  const { messageId, notification, data = {} } = message;
  const title = notification?.title || data.title || '';
  if (!title && platform === 'android') return;
  const sound = data.sound || 'default';
  await notifications.createChannel({ id: CHANNEL, name: AppConst.appName, sound, isUrgent: isForeground });
  listenToPresses();
  const count = Number.parseInt(data.badge ?? '', 10);
  await notifications.display({
    // The service shows some messages by itself, under this id: this one then takes their place.
    id: messageId || getTimeStampForUniqueID(),
    title,
    body: notification?.body || data.body || '',
    data,
    channel: CHANNEL,
    badge: platform === 'ios' && count >= 0 ? count : undefined,
    sound,
    color: Colors[theme].background.bgPrimary,
  });
}

/** A message of the app's own, such as one about a finished download. */
const getRemoteMessageFromLocalNotification = (
  title: string,
  body: string,
  messageId: string,
  id?: string,
): PushMessage => ({
  messageId,
  notification: { title, body },
  data: { title, body, isForeground: 'true', ...(id && { id, category: 'LOCAL_DOWNLOAD' }) },
});

export const LocalNotificationUtils = Object.freeze({
  showNotification,
  handleRedirection,
  incrementBadgeCount: () => changeBadge(1),
  decrementBadgeCount: () => changeBadge(-1),
  clearBadgeCount: () => notifications.setBadge(0),
  cancelNotification: notifications.cancel,
  getInitialNotification: notifications.getOpeningPress,
  getRemoteMessageFromLocalNotification,
});
