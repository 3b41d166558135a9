import { type ReactElement, useState } from 'react';
import { ScrollView, View } from 'react-native';
import { CustomText } from '#/components/CustomText/CustomText';
import { PressableOpacity } from '#/components/PressableOpacity/PressableOpacity';
import { Colors, useTheme } from '#/shell/theme';
import { tabStyles } from './StockDetail.styles';

interface PagerTabBarStockDetailProps {
  header: ReactElement;
  tabLabels: readonly string[];
  /** The body of the tab at the same position. It is built anew each time the tab is chosen. */
  components: readonly ReactElement[];
}

/** Tabs in the middle of a page that scrolls as one. */
export function PagerTabBarStockDetail({ header, tabLabels, components }: PagerTabBarStockDetailProps) {
  const { theme, styles } = useTheme(tabStyles);
  const [active, setActive] = useState(0);
  return (
    <>
      {header}
      <ScrollView
        horizontal
        role="tablist"
        showsHorizontalScrollIndicator={false}
        style={styles.bar}
        contentContainerStyle={styles.tabs}
      >
        {tabLabels.map((label, index) => {
          const isActive = index === active;
          const { text } = Colors[theme];
          return (
            <PressableOpacity
              key={label}
              role="tab"
              aria-selected={isActive}
              onPress={() => setActive(index)}
              style={[styles.tab, isActive && styles.activeTab]}
            >
              <CustomText variant="boldXL" color={isActive ? text.textBrand : text.textTertiary}>
                {label}
              </CustomText>
            </PressableOpacity>
          );
        })}
      </ScrollView>
      <View style={styles.body}>{components[active]}</View>
    </>
  );
}
