import { View } from 'react-native';
import { Divider } from '#/components/Divider/Divider';
import { StockRecordV2 } from '#/components/StockRecordV2/StockRecordV2';
import type { SymbolCboeDetailsResponse } from '#/features/market/state/quotes';
import { clearNavigateToStockDetails } from '#/features/market/state/stockDetail';

/** Stocks with their prices, each the way to its page. */
export const QuoteRows = ({ quotes }: { quotes: readonly SymbolCboeDetailsResponse[] }) => (
  <View>
    {quotes.map((quote, index) => (
      <View key={quote.getSymbol}>
        {index > 0 && <Divider />}
        <StockRecordV2 data={quote} onPressItem={() => clearNavigateToStockDetails(quote)} />
      </View>
    ))}
  </View>
);
