import { useSafeAreaFrame, useSafeAreaInsets } from 'react-native-safe-area-context';
import { globalMetrics, scale } from '#/shell/theme';

export const useStatusBarHeight = () => useSafeAreaInsets().top;

function baseHeight(isModal: boolean, isLandscape: boolean): number {
  const { isAndroid, isIos, isPad, isTV } = globalMetrics;
  if (!isIos) return isAndroid ? 56 : 64;
  if (isPad || isTV) return isModal ? 56 : 50;
  if (isLandscape) return 32;
  return isModal ? 56 : 44;
}

/** The height of the navigation header, with the status bar. */
export function useHeaderHeight(isModal = false): number {
  const { width, height } = useSafeAreaFrame();
  return scale(baseHeight(isModal, width > height)) + useStatusBarHeight();
}
