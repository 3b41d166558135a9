import { FlashList } from '@shopify/flash-list';
import type { ReactElement } from 'react';
import { View } from 'react-native';
import { Divider } from '#/components/Divider/Divider';
import { StockRecordV2 } from '#/components/StockRecordV2/StockRecordV2';
import type { SymbolCboeDetailsResponse } from '#/features/market/state/quotes';
import { clearNavigateToStockDetails } from '#/features/market/state/stockDetail';
import { scale } from '#/shell/theme';

type Quotes = readonly SymbolCboeDetailsResponse[];

const QuoteRow = ({ quote }: { quote: SymbolCboeDetailsResponse }) => (
  <StockRecordV2 data={quote} onPressItem={() => clearNavigateToStockDetails(quote)} />
);

/** A few stocks with their prices, each the way to its page. */
export const QuoteRows = ({ quotes }: { quotes: Quotes }) => (
  <View>
    {quotes.map((quote, index) => (
      <View key={quote.getSymbol}>
        {index > 0 && <Divider />}
        <QuoteRow quote={quote} />
      </View>
    ))}
  </View>
);

/** The same for many, as a list that scrolls by itself. */
export const QuoteList = ({ quotes, ifEmpty }: { quotes: Quotes; ifEmpty?: ReactElement }) => (
  <FlashList
    data={quotes}
    keyExtractor={({ getSymbol }) => getSymbol}
    renderItem={({ item }) => <QuoteRow quote={item} />}
    ItemSeparatorComponent={Divider}
    ListEmptyComponent={ifEmpty}
    showsVerticalScrollIndicator={false}
    contentContainerStyle={listStyle}
  />
);

const listStyle = { paddingHorizontal: scale(24), paddingVertical: scale(12) };
