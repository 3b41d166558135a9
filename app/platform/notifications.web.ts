import type { Channel, LocalNotification, Press } from './notifications';

/** The browser build shows no notifications. */
export const getBadge = async () => 0;
export const setBadge = async (_count: number) => true;
export const createChannel = async (_channel: Channel) => undefined;
export const display = async (_notification: LocalNotification) => undefined;
export const cancel = async (_id: string) => undefined;
export const onPress = (_listener: (press: Press) => void) => () => undefined;
export const getOpeningPress = (): Press | undefined => undefined;
