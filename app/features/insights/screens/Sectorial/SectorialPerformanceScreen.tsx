import { View } from 'react-native';
import { CustomHeader } from '#/components/CustomHeader/CustomHeader';
import { PagerTabBar } from '#/components/PagerTabBar/PagerTabBar';
import { learningCenterTypes } from '#/features/discover/state/learningCenterTypes';
import { insightStyles } from '#/features/insights/components/insightStyles';
import { StringConst } from '#/localization/texts';
import { useTheme } from '#/shell/theme';

/** The place of the sectors' performance, which nobody reports yet. */
export function SectorialPerformanceScreen() {
  const { styles } = useTheme(insightStyles);
  return (
    <View style={styles.screen}>
      <CustomHeader showBack title={StringConst.Dashboard.buyingPower} />
      <PagerTabBar tabLabels={learningCenterTypes.map(({ title }) => title)} />
    </View>
  );
}
