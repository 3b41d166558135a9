import { StyleSheet, View } from 'react-native';
import { CustomText } from '#/components/CustomText/CustomText';
import { PressableOpacity } from '#/components/PressableOpacity/PressableOpacity';
import { useGraph } from '#/features/market/state/useGraph';
import { UserSelector } from '#/features/signin/state/userSlice';
import { useAppSelector } from '#/services/store';
import { Colors, scale, useTheme } from '#/shell/theme';
import { PriceLineChart } from './PriceLineChart';

/** The price line of a symbol, and the choice of its range. */
export const Graph = ({ symbol }: { symbol: string }) => <SymbolGraph key={symbol} symbol={symbol} />;

function SymbolGraph({ symbol }: { symbol: string }) {
  const { theme } = useTheme();
  const { textBrand, textWhite } = Colors[theme].text;
  const { dataSet, selectedFilter, fetchSymbolHistory, symbolHistory, isLoading, hasFailed } =
    useGraph(symbol);
  const allowPrePost = useAppSelector(UserSelector.getUserInfo)?.allowPrePost;
  return (
    <View>
      <View style={styles.chart}>
        <PriceLineChart
          history={symbolHistory}
          isLoading={isLoading}
          range={selectedFilter.value}
          allowPrePost={allowPrePost}
          onRetry={hasFailed ? () => fetchSymbolHistory(selectedFilter) : undefined}
        />
      </View>
      <View role="radiogroup" style={styles.ranges}>
        {dataSet.map((range) => {
          const isSelected = range.label === selectedFilter.label;
          return (
            <PressableOpacity
              key={range.label}
              role="radio"
              aria-checked={isSelected}
              disabled={isLoading}
              hitSlop={room}
              onPress={() => {
                if (!isSelected) fetchSymbolHistory(range);
              }}
              style={[styles.range, isSelected && { backgroundColor: Colors[theme].background.bgBrand }]}
            >
              <CustomText variant="semiBoldM" color={isSelected ? textWhite : textBrand}>
                {range.label}
              </CustomText>
            </PressableOpacity>
          );
        })}
      </View>
    </View>
  );
}

const room = { top: scale(10), bottom: scale(10) };

const styles = StyleSheet.create({
  chart: { height: scale(220) },
  ranges: { flexDirection: 'row', justifyContent: 'space-around', paddingVertical: scale(12) },
  range: {
    alignItems: 'center',
    minWidth: scale(44),
    paddingVertical: scale(6),
    paddingHorizontal: scale(10),
    borderRadius: scale(16),
  },
});
