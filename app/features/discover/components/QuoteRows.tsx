import { FlashList } from '@shopify/flash-list';
import type { ReactElement } from 'react';
import { View } from 'react-native';
import { Divider } from '#/components/Divider/Divider';
import { QuoteRow } from '#/components/StockRecord/QuoteRow';
import type { SymbolCboeDetailsResponse } from '#/features/market/state/quotes';
import { clearNavigateToStockDetails } from '#/features/market/state/stockDetail';
import { scale } from '#/shell/theme';

type Quotes = readonly SymbolCboeDetailsResponse[];

const StockItem = ({ data }: { data: SymbolCboeDetailsResponse }) => (
  <QuoteRow data={data} hasBrackets onPressItem={() => clearNavigateToStockDetails(data)} />
);

/** A few stocks with their prices, each the way to its page. */
export const QuoteRows = ({ quotes }: { quotes: Quotes }) => (
  <View>
    {quotes.map((quote, index) => (
      // Not by its symbol: of two rows with one key, the next list would leave one behind.
      <View key={index}>
        {index > 0 && <Divider />}
        <StockItem data={quote} />
      </View>
    ))}
  </View>
);

/** The same for many, as a list that scrolls by itself. */
export const QuoteList = ({ quotes, ifEmpty }: { quotes: Quotes; ifEmpty?: ReactElement }) => (
  <FlashList
    data={quotes}
    keyExtractor={({ getSymbol }) => getSymbol}
    renderItem={({ item }) => <StockItem data={item} />}
    ItemSeparatorComponent={Divider}
    ListEmptyComponent={ifEmpty}
    showsVerticalScrollIndicator={false}
    contentContainerStyle={listStyle}
  />
);

const listStyle = { padding: scale(20) };
