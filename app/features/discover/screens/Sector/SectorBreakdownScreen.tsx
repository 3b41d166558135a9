import { ScrollView, View } from 'react-native';
import { CustomText } from '#/components/CustomText/CustomText';
import { StockListShimmerEffect } from '#/components/Shimmers/Shimmers';
import { DiscoverHeader } from '#/features/discover/components/DiscoverHeader/DiscoverHeader';
import { QuoteRows } from '#/features/discover/components/QuoteRows';
import { ScreenBar } from '#/features/discover/components/ScreenBar';
import { screenerStyles } from '#/features/discover/screens/Screener/Screener.styles';
import { DashboardActions, DashboardSelectors } from '#/features/discover/state/dashboardSlice';
import { selectCurrentIndustry } from '#/features/discover/state/discoverLoads';
import { getSectorOptions, StockScreenerSectors } from '#/features/discover/state/sectors';
import { useFollowedQuotes } from '#/features/discover/state/useFollowedQuotes';
import { useListQuotes } from '#/features/discover/state/useListQuotes';
import { Graph } from '#/features/market/components/Graph/Graph';
import { StringConst } from '#/localization/texts';
import { useAppDispatch, useAppSelector } from '#/services/store';
import { useTheme } from '#/shell/theme';
import { IndustriesBreakdown } from './IndustriesBreakdown';
import { useSectorFunds } from './useSectorFunds';

const { DashboardV3 } = StringConst;

/** One sector of the market: its leading fund, its industries, its largest companies and its funds. */
export function SectorBreakdownScreen() {
  const { styles } = useTheme(screenerStyles);
  const code = useAppSelector(DashboardSelectors.getCurrentSelectedIndustry);
  const funds = useSectorFunds(code);
  const label = StockScreenerSectors[code]?.label ?? '';
  const [leader] = funds;
  return (
    <View style={styles.page}>
      <DiscoverHeader />
      <ScreenBar
        title={DashboardV3.sectorialBreakdown}
        pickerItems={getSectorOptions()}
        labelKey="label"
        valueKey="value"
        selectedItem={code}
        onSelected={({ value }) => selectCurrentIndustry(value)}
      />
      <ScrollView showsVerticalScrollIndicator={false} contentContainerStyle={styles.list}>
        {!!leader && (
          <View style={styles.block}>
            <CustomText role="heading" variant="h6">{`${label} (${leader})`}</CustomText>
            <Graph symbol={leader} />
          </View>
        )}
        <IndustriesBreakdown code={code} />
        <TopCompaniesBreakdown />
        <TopETFsBreakdown funds={funds} />
      </ScrollView>
    </View>
  );
}

function TopCompaniesBreakdown() {
  const dispatch = useAppDispatch();
  const { styles } = useTheme(screenerStyles);
  const isLoading = useAppSelector(DashboardSelectors.isLoadingIndustriesCompanies);
  const { quotes } = useListQuotes(useAppSelector(DashboardSelectors.getIndustriesCompaniesSymbols), () =>
    dispatch(DashboardActions.setCompaniesLoading(false)),
  );
  useFollowedQuotes(quotes);
  return (
    <View style={styles.block}>
      <CustomText role="heading" variant="h6">
        {DashboardV3.topCompanies}
      </CustomText>
      {isLoading ? <StockListShimmerEffect count={5} /> : <QuoteRows quotes={quotes} />}
    </View>
  );
}

function TopETFsBreakdown({ funds }: { funds: readonly string[] }) {
  const { styles } = useTheme(screenerStyles);
  const isLoading = useAppSelector(DashboardSelectors.isLoadingTopETFsbreakdown);
  const { quotes } = useListQuotes(funds);
  useFollowedQuotes(quotes);
  if (isLoading) return <StockListShimmerEffect count={5} />;
  if (!funds.length) return null;
  return (
    <View style={styles.block}>
      <CustomText role="heading" variant="h6">
        {DashboardV3.topETFs}
      </CustomText>
      <QuoteRows quotes={quotes} />
    </View>
  );
}
