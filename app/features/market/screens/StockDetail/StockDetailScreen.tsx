import { StyleSheet, View } from 'react-native';
import { CustomHeader } from '#/components/CustomHeader/CustomHeader';
import { StockRecordV2 } from '#/components/StockRecordV2/StockRecordV2';
import { Graph } from '#/features/market/components/Graph/Graph';
import { Colors, scale, type ThemeMode, useTheme } from '#/shell/theme';
import { useStockDetail } from './useStockDetail';

/** A symbol's price, now and before. */
export function StockDetailScreen() {
  const { styles } = useTheme(stockDetailStyles);
  const { symbol, quote } = useStockDetail();
  return (
    <View style={styles.screen}>
      <CustomHeader showBack title={symbol} />
      <View style={styles.quote}>
        <StockRecordV2 data={quote} />
      </View>
      <Graph symbol={symbol} />
    </View>
  );
}

const stockDetailStyles = (theme: ThemeMode) =>
  StyleSheet.create({
    screen: { flex: 1, backgroundColor: Colors[theme].background.bgPrimary },
    quote: { paddingHorizontal: scale(20), paddingVertical: scale(16) },
  });
