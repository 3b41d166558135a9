import { type ReactElement, useState } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import Animated, { useAnimatedStyle } from 'react-native-reanimated';
import { type NavigationState, type SceneRendererProps, TabBar, TabView } from 'react-native-tab-view';
import {
  ApplicationStyles,
  Colors,
  scale,
  type ThemeMode,
  useTheme,
  width as windowWidth,
} from '#/shell/theme';
import { TabProvider, TabScrollView, useCollapsingHeader, useTopSpace } from './collapsingHeader';

interface PagerTabBarProps {
  /** One tab a label; labels differ from each other. */
  tabLabels?: readonly string[];
  /** The body of the tab at the same position. */
  components?: readonly ReactElement[];
  /** Bodies that scroll themselves, each a `TabFlatList` at its outside. They take the place of `components`. */
  listComponent?: readonly ReactElement[];
  /** Puts the bodies into their tabs as they are, without scrolling. */
  staticComponent?: boolean;
  /** Scrolls away with the body, and comes back as soon as the person scrolls up. */
  header?: () => ReactElement;
  /** Lets the bar scroll sideways, for many or long labels. */
  scrollEnabled?: boolean;
  style?: StyleProp<ViewStyle>;
  tabStyle?: StyleProp<ViewStyle>;
  contentContainerStyle?: StyleProp<ViewStyle>;
  wrapperStyle?: StyleProp<ViewStyle>;
  width?: number;
}

type TabRoute = { key: string; title: string; index: number };

/** Pages side by side, under a bar of tabs and, above it, a header that makes room. */
export function PagerTabBar({
  tabLabels = [],
  components = [],
  listComponent,
  staticComponent = false,
  header,
  scrollEnabled = false,
  style,
  tabStyle,
  contentContainerStyle,
  wrapperStyle,
  width,
}: PagerTabBarProps) {
  const { theme, styles } = useTheme(pagerTabBarStyle);
  const [index, setIndex] = useState(0);
  const routes: TabRoute[] = tabLabels.map((title, at) => ({ key: title + at, title, index: at }));
  const collapsing = useCollapsingHeader(routes.length);
  const shifted = useAnimatedStyle(() => ({ transform: [{ translateY: -collapsing.hidden.get() }] }));

  const bodyOf = (at: number) => {
    if (listComponent) return listComponent[at];
    if (staticComponent) return <StaticTab>{components[at]}</StaticTab>;
    return <TabScrollView>{components[at]}</TabScrollView>;
  };

  const bar = (props: SceneRendererProps & { navigationState: NavigationState<TabRoute> }) => (
    <Animated.View
      pointerEvents="box-none"
      style={[styles.top, shifted]}
      onLayout={({ nativeEvent }) => collapsing.setTopHeight(nativeEvent.layout.height)}
    >
      {header && (
        <View
          pointerEvents="box-none"
          onLayout={({ nativeEvent }) => collapsing.setHeaderHeight(nativeEvent.layout.height)}
        >
          {header()}
        </View>
      )}
      <TabBar
        {...props}
        scrollEnabled={scrollEnabled}
        activeColor={Colors[theme].text.textBrand}
        inactiveColor={Colors[theme].text.textTertiary}
        indicatorStyle={styles.indicator}
        indicatorContainerStyle={styles.aboveTabs}
        tabStyle={[styles.tab, scrollEnabled && styles.wideTab, tabStyle]}
        contentContainerStyle={[styles.content, contentContainerStyle]}
        style={[styles.bar, style]}
      />
    </Animated.View>
  );

  return (
    <View style={[styles.wrapper, width !== undefined && { width }, wrapperStyle]}>
      <TabView
        navigationState={{ index, routes }}
        initialLayout={{ width: width ?? windowWidth }}
        commonOptions={{ labelStyle: styles.label }}
        onIndexChange={(next) => {
          setIndex(next);
          collapsing.show(next);
        }}
        renderScene={({ route }) => (
          <TabProvider value={{ ...collapsing, index: route.index }}>{bodyOf(route.index)}</TabProvider>
        )}
        renderTabBar={bar}
      />
    </View>
  );
}

const StaticTab = ({ children }: { children?: ReactElement }) => (
  <View style={{ flex: 1, paddingTop: useTopSpace() }}>{children}</View>
);

const pagerTabBarStyle = (theme: ThemeMode) => {
  const { bgBrand, bgPrimary, tabIndicator } = Colors[theme].background;
  return StyleSheet.create({
    wrapper: { flex: 1, overflow: 'hidden' },
    top: { position: 'absolute', top: 0, left: 0, right: 0, zIndex: 1 },
    bar: { elevation: 0, shadowOpacity: 0, backgroundColor: bgPrimary },
    content: { backgroundColor: bgPrimary },
    tab: {
      marginBottom: 1,
      paddingHorizontal: scale(4),
      borderBottomWidth: 2,
      borderBottomColor: tabIndicator,
    },
    wideTab: { width: 'auto', paddingHorizontal: scale(26) },
    // Otherwise the background of the tabs would cover the indicator.
    aboveTabs: { zIndex: 1 },
    indicator: { height: scale(4), borderRadius: scale(2), backgroundColor: bgBrand },
    label: ApplicationStyles.textStyle.semiBoldXL,
  });
};
