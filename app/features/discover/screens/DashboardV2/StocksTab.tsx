import { RefreshControl, ScrollView, View } from 'react-native';
import { DiscoveryShimmerEffect } from '#/components/Shimmers/Shimmers';
import { fetchTopETFs } from '#/features/discover/state/earlierLoads';
import type { ETFDetails, StockDetails } from '#/features/discover/state/screenerAnswers';
import { clearNavigateToStockDetails } from '#/features/market/state/stockDetail';
import { StringConst } from '#/localization/texts';
import { Colors, useTheme } from '#/shell/theme';
import { stocksTabStyles } from './DashboardV2.styles';
import { StockCard } from './StockCard';
import { StockSectionHeader } from './StockSectionHeader';
import { useDashboardV2 } from './useDashboardV2';

const texts = StringConst.DashboardV2;

/** Four lists of stocks under each other. */
export function StocksTab() {
  const { theme, styles } = useTheme(stocksTabStyles);
  const lists = useDashboardV2();
  return (
    <ScrollView
      showsVerticalScrollIndicator={false}
      refreshControl={
        // The placeholders tell for how long it loads.
        <RefreshControl
          refreshing={false}
          onRefresh={() => fetchTopETFs()}
          tintColor={Colors[theme].button.bgPrimary}
        />
      }
      contentContainerStyle={styles.page}
    >
      <StocksSection
        label={texts.topUnderValuedStocks}
        data={lists.topUnderValuedStocks}
        isLoading={lists.isLoadingTopUnderValuedStocks}
      />
      <StocksSection label={texts.topETFs} data={lists.topETFs} isLoading={lists.isLoadingTopETFs} />
      {/* The largest companies have always been the trending ones here, and the other way round. */}
      <StocksSection
        label={texts.topTrendingStocks}
        data={lists.topStocksByMarketCap}
        isLoading={lists.isLoadingTopStocksByMarketCap}
      />
      <StocksSection
        label={texts.topStocksByMarketCap}
        data={lists.topTrendingStocks}
        isLoading={lists.isLoadingTopTrendingStocks}
      />
    </ScrollView>
  );
}

interface StocksSectionProps {
  label: string;
  data: readonly (StockDetails | ETFDetails)[];
  isLoading: boolean;
}

function StocksSection({ label, data, isLoading }: StocksSectionProps) {
  const { styles } = useTheme(stocksTabStyles);
  return (
    <StockSectionHeader label={label}>
      <View style={styles.cards}>
        {isLoading ? (
          <>
            <DiscoveryShimmerEffect />
            <DiscoveryShimmerEffect />
          </>
        ) : (
          data.map((stock) => (
            <StockCard
              key={stock.symbol}
              data={stock}
              typeLabel={texts.marketCap}
              onPress={() => clearNavigateToStockDetails(stock)}
            />
          ))
        )}
      </View>
    </StockSectionHeader>
  );
}
