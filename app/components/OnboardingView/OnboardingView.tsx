import { useRef } from 'react';
import { Image, ScrollView, View } from 'react-native';
import { CustomText } from '#/components/CustomText/CustomText';
import { useTheme } from '#/shell/theme';
import { holdHandlers } from './hold';
import { onboardingViewStyles } from './OnboardingView.styles';
import { type OnboardingPage, onboardingConstants } from './onboardingConstants';
import { onboardingSlideWidth, useOnboarding } from './useOnboarding';

/** The pages that greet a new user. They turn by themselves; a finger may hold or turn them. */
export function OnboardingView() {
  const { styles } = useTheme(onboardingViewStyles);
  const list = useRef<ScrollView>(null);
  const { currentIndex, createInterval, clearAnimationInterval, updatePageIndicatorIndex } = useOnboarding(
    onboardingConstants.length,
    list,
  );
  return (
    <View style={styles.screen}>
      <ScrollView
        ref={list}
        horizontal
        pagingEnabled
        snapToInterval={onboardingSlideWidth}
        decelerationRate="fast"
        showsHorizontalScrollIndicator={false}
        scrollEventThrottle={16}
        onScroll={updatePageIndicatorIndex}
        style={styles.list}
        {...holdHandlers(list, clearAnimationInterval, createInterval)}
      >
        {onboardingConstants.map((page, index) => (
          <OnboardingCardItem key={index} onboardingItem={page} />
        ))}
      </ScrollView>
      <OnboardingPageIndicator currentIndex={currentIndex} onboardingData={onboardingConstants} />
    </View>
  );
}

function OnboardingCardItem({ onboardingItem }: { onboardingItem: OnboardingPage }) {
  const { styles } = useTheme(onboardingViewStyles);
  return (
    <View style={styles.page}>
      <View style={styles.imageSpace}>
        <Image source={onboardingItem.image} resizeMode="contain" style={styles.image} />
      </View>
      <View style={styles.texts}>
        <CustomText variant="h3" style={styles.title}>
          {onboardingItem.title}
        </CustomText>
        <CustomText variant="mediumXL" style={styles.subtitle}>
          {onboardingItem.subtitle}
        </CustomText>
      </View>
    </View>
  );
}

interface PageIndicatorProps {
  currentIndex: number;
  onboardingData: readonly OnboardingPage[];
}

function OnboardingPageIndicator({ currentIndex, onboardingData }: PageIndicatorProps) {
  const { styles } = useTheme(onboardingViewStyles);
  return (
    <View style={styles.dots}>
      {onboardingData.map((_, index) => (
        <OnboardingPageIndicatorItem key={index} index={index} selectedIndex={currentIndex} />
      ))}
    </View>
  );
}

function OnboardingPageIndicatorItem({ selectedIndex, index }: { selectedIndex: number; index: number }) {
  const { styles } = useTheme(onboardingViewStyles);
  return <View style={[styles.dot, index === selectedIndex && styles.currentDot]} />;
}
