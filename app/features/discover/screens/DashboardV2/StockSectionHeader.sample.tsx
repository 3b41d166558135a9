import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { StockDetails } from '#/features/discover/state/screenerAnswers';
import { EmptyData } from './EmptyData';
import { StockCard } from './StockCard';
import { StockSectionHeader } from './StockSectionHeader';

const apple = {
  symbol: 'AAPL',
  company_name: 'APPLE INC',
  last_price: 1234.567,
  price_change: 0.5,
  price_change_percent: 0.0456,
};
const shell = { symbol: 'SHEL', company_name: 'SHELL PLC ADR', last_price: 71.2, price_change: -0.456 };

/** What the home screen of these pieces never shows: the choice of a side, other figures at the foot, and no data. */
function Pieces() {
  const [isGainers, setGainers] = useState(true);
  const stock = StockDetails.withInit(isGainers ? apple : shell);
  return (
    <View style={styles.screen}>
      <StockSectionHeader label="Top Movers" showGainers isGainers={isGainers} onSelect={setGainers}>
        <View style={styles.cards}>
          <StockCard data={stock} typeLabel="1d Change:" onPress={() => {}} />
          <StockCard data={stock} typeLabel="" onPress={() => {}} />
        </View>
      </StockSectionHeader>
      <StockSectionHeader label="Top Trending">
        <EmptyData />
      </StockSectionHeader>
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, gap: 16, padding: 16, backgroundColor: '#ffffff' },
  cards: { flexDirection: 'row', justifyContent: 'space-between' },
});

export default { Pieces };
