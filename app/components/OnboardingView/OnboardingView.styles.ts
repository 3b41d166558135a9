import { StyleSheet } from 'react-native';
import { ApplicationStyles, Colors, globalMetrics, scale, type ThemeMode } from '#/shell/theme';
import { onboardingSlideWidth } from './useOnboarding';

export const onboardingViewStyles = (theme: ThemeMode) =>
  StyleSheet.create({
    screen: { ...ApplicationStyles.viewStyle.screen, alignItems: 'center' },
    list: { width: onboardingSlideWidth },
    page: { flex: 1, width: onboardingSlideWidth },
    imageSpace: { flex: 1, justifyContent: 'center' },
    image: { flexShrink: 1, width: onboardingSlideWidth, height: scale(386) },
    texts: { gap: scale(12), marginBottom: scale(32), paddingHorizontal: scale(12) },
    title: { textAlign: 'center' },
    // An Android phone cuts off the hooks that hang out of so low a line.
    subtitle: { lineHeight: globalMetrics.isAndroid ? undefined : scale(18), textAlign: 'center' },
    dots: { flexDirection: 'row', justifyContent: 'center' },
    dot: {
      width: scale(8),
      height: scale(8),
      marginHorizontal: scale(4),
      borderRadius: scale(5),
      backgroundColor: Colors[theme].button.bgDisabled,
    },
    currentDot: { width: scale(18), backgroundColor: Colors[theme].button.bgPrimary },
  });
