import { PagerTabBar } from '#/components/PagerTabBar/PagerTabBar';
import { TRADES_SECTION } from '#/features/trading/state/orderTerms';
import { SingleTradeList } from './SingleTradeList';

/** The orders with a page for each section. */
export const TradeScreen = () => (
  <PagerTabBar
    staticComponent
    tabLabels={TRADES_SECTION.map(({ name }) => name)}
    components={TRADES_SECTION.map(({ id }) => <SingleTradeList key={id} index={id} />)}
  />
);
