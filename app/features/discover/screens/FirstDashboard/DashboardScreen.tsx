import { ScrollView, View } from 'react-native';
import { PagerTabBar } from '#/components/PagerTabBar/PagerTabBar';
import { StockRecord } from '#/components/StockRecord/StockRecord';
import { Highlight } from '#/features/insights/components/Highlight';
import { clearNavigateToStockDetails } from '#/features/market/state/stockDetail';
import { stockList } from '#/features/market/state/stockList';
import { StringConst } from '#/localization/texts';
import { useTheme } from '#/shell/theme';
import { dashboardStyles, PAGER_WIDTH } from './FirstDashboard.styles';
import { Header } from './Header';
import { LearningCenter } from './LearningCenter';
import { MarketInsights } from './MarketInsights';
import { NewsUpdates } from './NewsUpdates';

const { priceMovers, volumeGainers, yearWeekHigh, yearWeekLow } = StringConst.Dashboard;
const tabLabels = [priceMovers, volumeGainers, yearWeekHigh, yearWeekLow];

/**
 * The first home screen of the app, of which no route is left: `npm run look DashboardScreen` shows it. All but its news
 * are examples.
 */
export function DashboardScreen() {
  const { styles } = useTheme(dashboardStyles);
  return (
    <View style={styles.screen}>
      <Header />
      <ScrollView showsVerticalScrollIndicator={false} contentContainerStyle={styles.page}>
        <Highlight />
        <View style={styles.pager}>
          <PagerTabBar
            staticComponent
            scrollEnabled
            width={PAGER_WIDTH}
            tabLabels={tabLabels}
            components={tabLabels.map((label) => <Stocks key={label} />)}
          />
        </View>
        <NewsUpdates />
        <MarketInsights />
        <LearningCenter />
      </ScrollView>
    </View>
  );
}

function Stocks() {
  const { styles } = useTheme(dashboardStyles);
  return (
    <View style={styles.stocks}>
      {stockList.slice(0, 5).map((stock) => (
        <StockRecord key={stock.symbol} data={stock} onPressItem={() => clearNavigateToStockDetails(stock)} />
      ))}
    </View>
  );
}
