import { View } from 'react-native';
import { CustomHeader } from '#/components/CustomHeader/CustomHeader';
import { CustomText } from '#/components/CustomText/CustomText';
import { PagerTabBar } from '#/components/PagerTabBar/PagerTabBar';
import { PressableOpacity } from '#/components/PressableOpacity/PressableOpacity';
import { insightStyles } from '#/features/insights/components/insightStyles';
import { SeparatedList } from '#/features/insights/components/SeparatedList';
import { categoryPatterns } from '#/features/insights/state/chartPatterns';
import { StringConst } from '#/localization/texts';
import { navigateWithPush } from '#/shell/navigation';
import { AppRoute } from '#/shell/routes';
import { useTheme } from '#/shell/theme';
import { StocksPattern } from './StocksPattern';

const texts = StringConst.ChartPattern;

/** Patterns in charts, by stock and by kind. */
export function ChartPatternScreen() {
  const { styles } = useTheme(insightStyles);
  return (
    <View style={styles.screen}>
      <CustomHeader showBack title={texts.title} />
      <PagerTabBar
        tabLabels={[texts.stocks, texts.categories]}
        components={[<StocksPattern key="stocks" />, <CategoryPattern key="categories" />]}
      />
    </View>
  );
}

function CategoryPattern() {
  const { styles } = useTheme(insightStyles);
  return (
    <SeparatedList items={categoryPatterns} keyOf={({ name }) => name}>
      {({ name, desc, stockCount }) => (
        <PressableOpacity
          activeOpacity={0.9}
          onPress={() => navigateWithPush(AppRoute.CATEGORY_PATTERN)}
          style={styles.record}
        >
          <View style={styles.ends}>
            <CustomText variant="boldL" style={styles.fill}>
              {name}
            </CustomText>
            <CustomText>{`${stockCount} ${texts.stocks}`}</CustomText>
          </View>
          <View style={styles.ends}>
            <CustomText style={[styles.date, styles.fill]}>{desc}</CustomText>
            <View style={styles.slot} />
          </View>
        </PressableOpacity>
      )}
    </SeparatedList>
  );
}
