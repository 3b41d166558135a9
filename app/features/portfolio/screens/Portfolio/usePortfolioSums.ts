import { useEffect, useState } from 'react';
import { symbolOf } from '#/features/portfolio/state/holding';
import type { Entries } from '#/features/portfolio/state/portfolioRecord';
import { calculatePortfolioValue, type PortfolioSums } from '#/features/portfolio/state/valuation';
import { followPrices } from '#/shell/liveDrawing';

/** The sums of the holdings, drawn together with the prices of their rows. */
export function usePortfolioSums(holdings: readonly Entries[]): PortfolioSums {
  // The prices change without React's knowledge.
  'use no memo';
  const [, redraw] = useState(0);
  const symbols = holdings.map(symbolOf).join();
  useEffect(() => followPrices(symbols.split(','), () => redraw((count) => count + 1)), [symbols]);
  return calculatePortfolioValue(holdings);
}
