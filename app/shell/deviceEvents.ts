import { DeviceEventEmitter } from 'react-native';

export const EventBusNameEnum = Object.freeze({ TOGGLE: 'TOGGLE' } as const);
type EventBusName = keyof typeof EventBusNameEnum;

/** Tells native code and the app's own listeners that `key` now has this value. */
export const emitEventBus = (name: EventBusName, key: string, value: unknown) =>
  DeviceEventEmitter.emit(name, Object.freeze({ [key]: value }));

/** Listens until the subscription that it gives is removed. */
export const eventBusListener = (
  name: EventBusName,
  handler: (event: Readonly<Record<string, unknown>>) => void,
) => DeviceEventEmitter.addListener(name, handler);
