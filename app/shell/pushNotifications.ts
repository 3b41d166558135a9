import { platform } from '#/platform/device';
import { onBackgroundMessage } from '#/platform/push';
import { logger } from '#/shell/logger';

/** Registers what happens to messages that come while the app isn't in front. Has to run before the app is drawn. */
export const listenToBackgroundNotifications = () =>
  onBackgroundMessage(async (message) => {
    logger.d('A new message arrived! (BACKGROUND)', message);
    const { LocalNotificationUtils } = await import('./localNotifications');
    await LocalNotificationUtils.incrementBadgeCount();
    // An iPhone shows the message itself.
    if (platform === 'android') await LocalNotificationUtils.showNotification(message);
  });
