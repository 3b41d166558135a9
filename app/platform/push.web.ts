import type { PushMessage } from './push';

/** No messages are pushed to the browser build. */
export const onBackgroundMessage = (_handler: (message: PushMessage) => Promise<void>) => undefined;
export const getDeviceToken = async () => '';
export const onDeviceToken = (_listener: (token: string) => void) => () => undefined;
export const onForegroundMessage = (_listener: (message: PushMessage) => void) => () => undefined;
