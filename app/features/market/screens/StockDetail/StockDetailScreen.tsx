import { StyleSheet, View } from 'react-native';
import { CustomButton } from '#/components/CustomButton/CustomButton';
import { CustomHeader } from '#/components/CustomHeader/CustomHeader';
import { StockRecordV2 } from '#/components/StockRecordV2/StockRecordV2';
import { Graph } from '#/features/market/components/Graph/Graph';
import { StringConst } from '#/localization/texts';
import { navigateWithPush } from '#/shell/navigation';
import { AppRoute } from '#/shell/routes';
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
      <CustomButton
        onPress={() => navigateWithPush(AppRoute.BUY_SELL, { isBuy: true, data: quote, isModify: false })}
        style={styles.buy}
      >
        {StringConst.StockDetail.buy}
      </CustomButton>
    </View>
  );
}

const stockDetailStyles = (theme: ThemeMode) =>
  StyleSheet.create({
    screen: { flex: 1, backgroundColor: Colors[theme].background.bgPrimary },
    quote: { paddingHorizontal: scale(20), paddingVertical: scale(16) },
    buy: { marginTop: 'auto', marginHorizontal: scale(20), marginBottom: scale(32) },
  });
