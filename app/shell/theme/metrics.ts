import { Dimensions, StatusBar } from 'react-native';
import { androidLevel, isPad, isTabletDevice, isTV, platform } from '#/platform/device';

const window = Dimensions.get('window');

/** The window as the app found it at start, turned to portrait. */
export const width = Math.min(window.width, window.height);
export const height = Math.max(window.width, window.height);

export const globalMetrics = Object.freeze({
  isAndroid: platform === 'android',
  isIos: platform === 'ios',
  isPad,
  isTV,
  isWeb: platform === 'web',
  isTablet: isPad || isTabletDevice,
  isLowerThenAndroid11: platform === 'android' && androidLevel < 30,
  androidBottomNavBarHeight: Dimensions.get('screen').height - window.height - (StatusBar.currentHeight ?? 0),
});

/** How much larger than the 430 × 932 design the window is; tablets are held back. */
export function scaleFactor(windowWidth: number, windowHeight: number, pad: boolean): number {
  const sum = windowWidth / 430 + windowHeight / 932;
  return sum * (pad || sum / 2 > 1.2 ? 0.4 : 0.5);
}

const factor = scaleFactor(width, height, isPad);

/** A design size in this device's units; with `whole`, the next whole number. */
export const scale = (size: number, whole = false) => (whole ? Math.ceil(size * factor) : size * factor);
