import { Platform } from 'react-native';
import { getBundleId, getDeviceType, getUniqueIdSync } from 'react-native-device-info';

export const platform: 'android' | 'ios' | 'web' = Platform.OS === 'android' ? 'android' : 'ios';
export const isPad = Platform.OS === 'ios' && Platform.isPad;
export const isTV = Platform.isTV;
export const isTabletDevice = getDeviceType() === 'Tablet';
/** The Android API level; 0 elsewhere. */
export const androidLevel = Platform.OS === 'android' ? Platform.Version : 0;

export const bundleId = () => getBundleId();
export const uniqueDeviceId = () => getUniqueIdSync();
