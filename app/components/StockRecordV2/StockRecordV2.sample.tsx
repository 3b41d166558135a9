import { StyleSheet, View } from 'react-native';
import { StockRecordV2 } from './StockRecordV2';

const quotes = [
  { symbol: 'AAPL', companyName: 'Apple Inc', lastPrice: 187.3, change: 2.1, changePercent: 1.159 },
  {
    ...{ symbol: 'BRK.A', companyName: 'Berkshire Hathaway Incorporated Class A' },
    ...{ lastPrice: 612345.5, change: -10234.5, changePercent: -1.64 },
  },
  { symbol: 'NEW', companyName: 'Not Traded Yet' },
];

const samples = {
  Normal: () => (
    <View style={styles.screen}>
      {quotes.map((data) => (
        <StockRecordV2 key={data.symbol} data={data} onPressItem={() => {}} onLongPress={() => {}} />
      ))}
    </View>
  ),
};

const styles = StyleSheet.create({ screen: { gap: 24, padding: 24, backgroundColor: '#ffffff' } });

export default samples;
