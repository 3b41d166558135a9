import { useState } from 'react';
import { View } from 'react-native';
import { CustomChip } from '#/components/CustomChip/CustomChip';
import { CustomText } from '#/components/CustomText/CustomText';
import { FailedView } from '#/components/EmptyStateView/FailedView';
import { IndustriesShimmer, ShimmerList } from '#/components/Shimmers/Shimmers';
import { screenerStyles } from '#/features/discover/screens/Screener/Screener.styles';
import { DashboardSelectors } from '#/features/discover/state/dashboardSlice';
import { fetchDayLists } from '#/features/discover/state/discoverLoads';
import type { IndustriesRankingsResponse } from '#/features/discover/state/industryAnswers';
import { INDUSTRIES_RANKING_CHANGE } from '#/features/discover/state/sections';
import { StockScreenerSectors } from '#/features/discover/state/sectors';
import { StringConst } from '#/localization/texts';
import { useAppSelector } from '#/services/store';
import { formatToFixed } from '#/shell/money';
import { Colors, useTheme } from '#/shell/theme';

const changes: Readonly<Record<string, (entry: IndustriesRankingsResponse) => number>> = {
  1: ({ priceChange }) => priceChange,
  2: ({ priceChangeOneWeek }) => priceChangeOneWeek,
  3: ({ priceChangeTwoWeeks }) => priceChangeTwoWeeks,
  4: ({ priceChangeOneMonth }) => priceChangeOneMonth,
};

/** How the prices of a sector's industries have changed. */
export function IndustriesBreakdown({ code }: { code: string }) {
  const { theme, styles } = useTheme(screenerStyles);
  const [period, setPeriod] = useState<string>('1');
  const { success, fail } = Colors[theme].toast;
  const codes = Object.keys(StockScreenerSectors[code]?.industries ?? {});
  const industries = useAppSelector(DashboardSelectors.getIndustriesRankings).filter(({ industry }) =>
    codes.includes(String(industry.levelCode)),
  );
  const isLoading = useAppSelector(DashboardSelectors.isLoadingIndustriesRankings);
  const hasFailed = useAppSelector(DashboardSelectors.getFailed)?.rankings;
  return (
    <View style={styles.block}>
      <CustomText role="heading" variant="h6">
        {StringConst.DashboardV3.industriesSector}
      </CustomText>
      <View role="radiogroup" style={styles.chips}>
        {INDUSTRIES_RANKING_CHANGE.map(({ id, name }) => (
          <CustomChip
            key={id}
            role="radio"
            label={name}
            isChecked={id === period}
            onChange={() => setPeriod(id)}
          />
        ))}
      </View>
      {isLoading && <ShimmerList row={IndustriesShimmer} count={4} />}
      {hasFailed && !industries.length && <FailedView onRetry={() => fetchDayLists()} />}
      {!isLoading &&
        industries.map((entry) => {
          const change = changes[period]?.(entry) ?? entry.priceChange;
          return (
            <View key={entry.industry.levelCode} style={styles.industry}>
              <CustomText style={styles.name}>{entry.industry.industryName}</CustomText>
              <CustomText variant="semiBoldM" color={change > 0 ? success.primary : fail.primary}>
                {`${formatToFixed(change, 2)}%`}
              </CustomText>
            </View>
          );
        })}
    </View>
  );
}
