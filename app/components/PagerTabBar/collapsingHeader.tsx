import { createContext, type ReactNode, use, useState } from 'react';
import type { FlatListProps } from 'react-native';
import Animated, {
  type SharedValue,
  useAnimatedScrollHandler,
  useSharedValue,
  withTiming,
} from 'react-native-reanimated';

interface CollapsingHeader {
  /** The tab on the screen. The others may still be rolling. */
  shown: SharedValue<number>;
  /** How much of the header is out of sight. */
  hidden: SharedValue<number>;
  /** How far each tab is scrolled. */
  offsets: SharedValue<number[]>;
  headerHeight: SharedValue<number>;
  /** Of the header and the bar together: the room that a tab leaves above its content. */
  topHeight: number;
}

const TabContext = createContext<(CollapsingHeader & { index: number }) | undefined>(undefined);
export const TabProvider = TabContext;

export function useCollapsingHeader(tabs: number) {
  const [topHeight, setTopHeight] = useState(0);
  const shown = useSharedValue(0);
  const hidden = useSharedValue(0);
  const headerHeight = useSharedValue(0);
  const offsets = useSharedValue(Array<number>(tabs).fill(0));
  return {
    shown,
    hidden,
    headerHeight,
    offsets,
    topHeight,
    setTopHeight,
    setHeaderHeight: (height: number) => headerHeight.set(height),
    /** A tab that isn't scrolled as far as the header is hidden would show a gap: the header comes back there. */
    show(index: number) {
      shown.set(index);
      hidden.set(withTiming(Math.min(hidden.get(), offsets.get()[index] ?? 0)));
    },
  };
}

function useTab() {
  const tab = use(TabContext);
  if (!tab) throw new Error('This belongs into a tab of PagerTabBar');
  return tab;
}

export const useTopSpace = () => useTab().topHeight;

function useTabScroll() {
  const { index, shown, hidden, offsets, headerHeight, topHeight } = useTab();
  const onScroll = useAnimatedScrollHandler(({ contentOffset }) => {
    const y = Math.max(contentOffset.y, 0);
    const before = offsets.get()[index] ?? 0;
    offsets.modify((all) => {
      'worklet';
      all[index] = y;
      return all;
    });
    if (shown.get() === index)
      hidden.set(Math.min(Math.max(hidden.get() + y - before, 0), headerHeight.get(), y));
  });
  return { onScroll, scrollEventThrottle: 16, contentContainerStyle: { paddingTop: topHeight } };
}

export const TabScrollView = ({ children }: { children: ReactNode }) => (
  <Animated.ScrollView
    nestedScrollEnabled
    keyboardShouldPersistTaps="handled"
    bounces={false}
    showsVerticalScrollIndicator={false}
    {...useTabScroll()}
  >
    {children}
  </Animated.ScrollView>
);

/** A list that fills a tab. */
export const TabFlatList = <Item,>(props: FlatListProps<Item>) => (
  <Animated.FlatList {...props} CellRendererComponent={undefined} {...useTabScroll()} />
);
