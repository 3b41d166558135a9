import { GlobalEvents } from '#/shell/events';
import { multiply, subtract } from '#/shell/money';
import { type Holding, priceOf, symbolOf } from './holding';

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
  const sums = { totalInvested: 0, portfolioValue: 0, lastClose: 0 };
  for (const holding of holdings) {
    const { quantity, precisePrice, quote } = holding;
    const price = priceOf(holding, GlobalEvents.getStockInfo(symbolOf(holding))?.lastPx);
    // Nothing is rounded on the way: a cent may hang on what many holdings have below one.
    sums.totalInvested += multiply(quantity, precisePrice);
    sums.portfolioValue += multiply(price, quantity);
    // Where the last close isn't known, nothing is known to have been gained or lost today.
    sums.lastClose += multiply(quote?.yesterdayClose || price, quantity);
  }
  const { totalInvested, portfolioValue, lastClose } = sums;
  return {
    totalInvested,
    portfolioValue,
    unrealizedPL: subtract(portfolioValue, totalInvested),
    todayPNL: subtract(portfolioValue, lastClose),
    todayPercent: lastClose,
  };
}
