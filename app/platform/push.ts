import * as Notifications from 'expo-notifications';
import * as TaskManager from 'expo-task-manager';
import { AppState } from 'react-native';

/** A message as the push service delivers it; all of its data are texts. */
export interface PushMessage {
  messageId?: string;
  notification?: { title?: string; body?: string };
  data?: Record<string, string>;
}

const BACKGROUND = 'push-in-background';

/** Registers what happens to messages that come while the app isn't in front. Has to run as the app loads. */
export function onBackgroundMessage(handler: (message: PushMessage) => Promise<void>) {
  TaskManager.defineTask<PushMessage>(BACKGROUND, async ({ data }) => {
    // The system runs the task for messages in the foreground and for pressed buttons too.
    if (AppState.currentState !== 'active' && !('actionIdentifier' in data)) await handler(data);
  });
  Notifications.registerTaskAsync(BACKGROUND).catch(() => undefined);
}

export const getDeviceToken = async () => String((await Notifications.getDevicePushTokenAsync()).data);

/** Tells when the push service gives this device another token. */
export function onDeviceToken(listener: (token: string) => void) {
  const subscription = Notifications.addPushTokenListener(({ data }) => listener(String(data)));
  return () => subscription.remove();
}

/** Tells of messages that come while the app runs; the notifications that it shows itself are none. */
export function onForegroundMessage(listener: (message: PushMessage) => void) {
  const subscription = Notifications.addNotificationReceivedListener(({ request }) => {
    const { identifier, trigger, content } = request;
    if (!trigger || !('type' in trigger) || trigger.type !== 'push') return;
    listener({
      messageId: identifier,
      notification: { title: content.title ?? undefined, body: content.body ?? undefined },
      data: content.data as Record<string, string>,
    });
  });
  return () => subscription.remove();
}
