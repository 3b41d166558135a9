import { View } from 'react-native';
import { CustomText } from '#/components/CustomText/CustomText';
import { FailedView } from '#/components/EmptyStateView/FailedView';
import { PressableOpacity } from '#/components/PressableOpacity/PressableOpacity';
import { StockListShimmerEffect } from '#/components/Shimmers/Shimmers';
import { DiscoverHeader } from '#/features/discover/components/DiscoverHeader/DiscoverHeader';
import { QuoteList } from '#/features/discover/components/QuoteRows';
import { ScreenBar } from '#/features/discover/components/ScreenBar';
import { StringConst } from '#/localization/texts';
import { Svgs } from '#/shell/icons';
import { Colors, scale, useTheme } from '#/shell/theme';
import { FilterSheet } from './FilterSheet';
import { screenerStyles } from './Screener.styles';
import { useStockScreener } from './useStockScreener';

const { Common, DashboardV3 } = StringConst;
const CUSTOM = 'Custom';

/** What the chosen screen finds, or a filter of the person's own. */
export function StockScreenerScreen() {
  const { theme, styles } = useTheme(screenerStyles);
  const screener = useStockScreener();
  const { isLoading, quotes } = screener;
  return (
    <View style={styles.page}>
      <DiscoverHeader />
      <ScreenBar
        title={DashboardV3.screener}
        pickerItems={screener.presets}
        labelKey="preset_name"
        valueKey="id"
        selectedItem={screener.selectedPreset}
        labelProp={CUSTOM}
        onSelected={screener.applyPresetSelection}
        disabled={isLoading}
        rightComponent={
          <PressableOpacity
            aria-label={StringConst.Label.filter}
            disabled={isLoading}
            disabledOpacity={0.5}
            hitSlop={scale(10)}
            onPress={() => screener.setFilterModalVisible(true)}
          >
            <Svgs.FilterIcon width={scale(24)} height={scale(24)} color={Colors[theme].text.textBrand} />
          </PressableOpacity>
        }
      />
      {isLoading ? (
        <View style={styles.list}>
          <StockListShimmerEffect count={5} />
        </View>
      ) : (
        <QuoteList
          quotes={quotes}
          ifEmpty={
            screener.isMissing ? (
              <FailedView onRetry={screener.retry} />
            ) : (
              <CustomText style={styles.empty}>{Common.noMatchingStocksFound}</CustomText>
            )
          }
        />
      )}
      <FilterSheet
        visible={screener.filterModalVisible}
        onClose={() => screener.setFilterModalVisible(false)}
        selection={screener.selection}
        handleSelection={screener.handleSelection}
        onApply={screener.applySelectedFilters}
      />
    </View>
  );
}
