import { GlobalEvents } from '#/shell/events';
import { multiply, subtract } from '#/shell/money';
import { costOf, type Holding, priceOf, symbolOf } from './holding';

/** In dollars, with all their decimals: they are cut where they are shown. */
export interface PortfolioSums {
  /** What the holdings have cost. */
  totalInvested: number;
  /** What they are worth now. */
  portfolioValue: number;
  unrealizedPL: number;
  todayPNL: number;
  /** What they were worth at the last close: today's gain is a share of it. */
  todayPercent: number;
}

export function calculatePortfolioValue(holdings: readonly Holding[]): PortfolioSums {
  const sums = { totalInvested: 0, portfolioValue: 0, baseOfGain: 0, lastClose: 0 };
  for (const holding of holdings) {
    const { quantity, quote } = holding;
    const published = GlobalEvents.getStockInfo(symbolOf(holding));
    const price = priceOf(holding, published?.lastPx);
    // Nothing is rounded on the way: a cent may hang on what many holdings have below one.
    const value = multiply(price, quantity);
    const cost = costOf(holding);
    sums.portfolioValue += value;
    sums.totalInvested += cost ?? 0;
    // Where the cost or the last close isn't known, nothing is known to have been gained or lost.
    sums.baseOfGain += cost ?? value;
    sums.lastClose += multiply(published?.yestClosePx || quote?.yesterdayClose || price, quantity);
  }
  const { totalInvested, portfolioValue, baseOfGain, lastClose } = sums;
  return {
    totalInvested,
    portfolioValue,
    unrealizedPL: subtract(portfolioValue, baseOfGain),
    todayPNL: subtract(portfolioValue, lastClose),
    todayPercent: lastClose,
  };
}
