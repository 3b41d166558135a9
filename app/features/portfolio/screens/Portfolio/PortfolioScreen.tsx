import { View } from 'react-native';
import { Header } from '#/features/discover/components/Header/Header';
import { useFetchTesmoLogos } from '#/features/market/state/useFetchTesmoLogos';
import { useWebSocketSymbols } from '#/features/market/state/useWebSocketSymbols';
import { symbolOf } from '#/features/portfolio/state/holding';
import { useSinglePortfolioList } from '#/features/portfolio/state/useSinglePortfolioList';
import { useTheme } from '#/shell/theme';
import { HeaderV2 } from './HeaderV2';
import { portfolioStyles } from './PortfolioScreen.styles';
import { SinglePortfolioList } from './SinglePortfolioList';

/** The tab of what the person holds. All of it is streamed, also what a search hides: the sums need it. */
export function PortfolioScreen() {
  const { styles } = useTheme(portfolioStyles);
  const list = useSinglePortfolioList();
  const symbols = list.holdings.map(symbolOf).filter(Boolean);
  useWebSocketSymbols(symbols);
  useFetchTesmoLogos(symbols);
  return (
    <View style={styles.screen}>
      <Header />
      <HeaderV2 holdings={list.holdings} />
      <SinglePortfolioList list={list} />
    </View>
  );
}
