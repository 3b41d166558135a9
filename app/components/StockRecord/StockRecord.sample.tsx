import { type ComponentProps, useEffect } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { Divider } from '#/components/Divider/Divider';
import { GlobalEvents } from '#/shell/events';
import { StockRecord } from './StockRecord';

const quotes = [
  { symbol: 'AAPL', companyName: 'Apple Inc', lastPrice: 187.3, change: 2.1, changePercent: 1.159 },
  {
    symbol: 'MSFT',
    companyName: 'Microsoft Corporation',
    lastPrice: 402.12,
    change: -1.234,
    changePercent: -0.5678,
  },
  {
    symbol: 'BRK.A',
    companyName: 'Berkshire Hathaway Incorporated Class A',
    lastPrice: 612345.5,
    change: -10234.5,
    changePercent: -1.64,
  },
  { symbol: 'FLAT', companyName: 'Nothing Happens Here', lastPrice: 10, change: 0, changePercent: 0 },
  { symbol: 'NEW' },
];

const List = (props: Partial<ComponentProps<typeof StockRecord>>) => (
  <View style={styles.screen}>
    {quotes.map((data) => (
      <View key={data.symbol}>
        <StockRecord data={data} onPressItem={() => {}} {...props} />
        <Divider />
      </View>
    ))}
  </View>
);

const many = Array.from({ length: 50 }, (_, index) => ({
  symbol: `SYM${index}`,
  companyName: `Company Number ${index}`,
  lastPrice: 100 + index,
  change: 0,
  changePercent: 0,
}));

/** Five hundred price changes a second. */
function Busy() {
  useEffect(() => {
    let count = 0;
    const timer = setInterval(() => {
      for (let change = 0; change < 10; change += 1) {
        const quote = many[count++ % many.length];
        const moved = Math.random() * 4 - 2;
        if (quote)
          GlobalEvents.setStockInfo({
            ...{ lastPx: quote.lastPrice + moved, change: moved, changePercent: moved },
            symbol: quote.symbol,
          });
      }
    }, 20);
    return () => clearInterval(timer);
  }, []);
  return (
    <ScrollView contentContainerStyle={styles.screen}>
      {many.map((data) => (
        <StockRecord key={data.symbol} data={data} onPressItem={() => {}} />
      ))}
    </ScrollView>
  );
}

const samples = {
  Normal: () => <List />,
  'To be added': () => <List showAddIcon />,
  'In a watchlist': () => <List showAddIcon isAlreadyInWatchlist />,
  'To be deleted': () => <List showDeleteIcon onPressItem={undefined} />,
  'Busy market': Busy,
};

const styles = StyleSheet.create({ screen: { gap: 4, padding: 24, backgroundColor: '#ffffff' } });

export default samples;
