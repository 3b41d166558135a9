import { useEffect } from 'react';
import { AccessibilityInfo } from 'react-native';
import { globalMetrics } from '#/shell/theme';

/** For a new text, which an iPhone doesn't read by itself. It waits for what is being read. */
export const useReadOut = (text: string) =>
  useEffect(() => {
    if (globalMetrics.isIos && text)
      AccessibilityInfo.announceForAccessibilityWithOptions(text, { queue: true });
  }, [text]);
