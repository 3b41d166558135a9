import { StyleSheet, View } from 'react-native';
import { Divider } from '#/components/Divider/Divider';
import { PortfolioRecord } from './PortfolioRecord';

const holding = (symbol: string, companyName: string, quantity: number, cost: number, price: number) => ({
  symbol,
  quantity,
  precisePrice: cost,
  preciseCostValue: cost * quantity,
  quote: { symbol, companyName, preciseLastPrice: price },
});

const holdings = [
  holding('AAPL', 'APPLE INC', 3, 150, 160),
  holding('BRK.B', 'BERKSHIRE HATHAWAY INCORPORATED CLASS B', 1250.123456, 350, 402.5),
  holding('F', 'FORD MOTOR CO', 2, 150, 140),
  holding('GIFT', 'A GIFT', 1, 0, 10),
];

const samples = {
  Holdings: () => (
    <View style={styles.screen}>
      {holdings.map((data) => (
        <View key={data.symbol}>
          <PortfolioRecord data={data} />
          <Divider />
        </View>
      ))}
    </View>
  ),
};

const styles = StyleSheet.create({ screen: { padding: 16, backgroundColor: '#ffffff' } });

export default samples;
