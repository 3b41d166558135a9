import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { CustomHeader } from '#/components/CustomHeader/CustomHeader';
import { StockRecordV2 } from '#/components/StockRecordV2/StockRecordV2';
import { Graph } from '#/features/market/components/Graph/Graph';
import { quotePublisher } from '#/features/market/state/quotePublisher';
import { SymbolCboeDetailsModel } from '#/features/market/state/quoteRequests';
import { preNavigateToStockDetailsScreen } from '#/features/market/state/stockDetail';
import { SymbolActions, SymbolSelector } from '#/features/market/state/symbolSlice';
import { useFetchTesmoLogos } from '#/features/market/state/useFetchTesmoLogos';
import { useWebSocketSymbols } from '#/features/market/state/useWebSocketSymbols';
import { useAppDispatch, useAppSelector } from '#/services/store';
import { useRouteParams } from '#/shell/navigation';
import { AppRoute } from '#/shell/routes';
import { Colors, scale, type ThemeMode, useTheme } from '#/shell/theme';

/** A symbol's price, now and before. */
export function StockDetailScreen() {
  const { styles } = useTheme(stockDetailStyles);
  const dispatch = useAppDispatch();
  const opened = useRouteParams(AppRoute.STOCK_DETAIL);
  const { symbol = '' } = opened;
  // What the list knew of the symbol serves until its quote is here, and if none comes.
  const quote = useAppSelector(SymbolSelector.getSymbolCboeDetails) ?? opened;
  useWebSocketSymbols(symbol);
  useFetchTesmoLogos([symbol]);

  useEffect(() => {
    const publish = quotePublisher(symbol);
    dispatch(SymbolActions.fetchSymbolCboeDetails(SymbolCboeDetailsModel.getObject(symbol, false))).then(
      (outcome) => {
        if (SymbolActions.fetchSymbolCboeDetails.fulfilled.match(outcome)) publish(outcome.payload.response);
      },
    );
    return preNavigateToStockDetailsScreen;
  }, [dispatch, symbol]);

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
