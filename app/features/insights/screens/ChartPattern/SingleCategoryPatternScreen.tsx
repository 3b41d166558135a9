import { ScrollView, View } from 'react-native';
import { CustomHeader } from '#/components/CustomHeader/CustomHeader';
import { insightStyles } from '#/features/insights/components/insightStyles';
import { StringConst } from '#/localization/texts';
import { useTheme } from '#/shell/theme';
import { StocksPattern } from './StocksPattern';

/** The stocks with a pattern, whichever kind was chosen. */
export function SingleCategoryPatternScreen() {
  const { styles } = useTheme(insightStyles);
  return (
    <View style={styles.screen}>
      <CustomHeader showBack title={StringConst.ChartPattern.title} />
      <ScrollView showsVerticalScrollIndicator={false}>
        <StocksPattern />
      </ScrollView>
    </View>
  );
}
