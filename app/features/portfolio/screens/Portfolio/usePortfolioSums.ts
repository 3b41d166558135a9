import { useEffect, useState } from 'react';
import { symbolOf } from '#/features/portfolio/state/holding';
import type { Entries } from '#/features/portfolio/state/portfolioRecord';
import { calculatePortfolioValue, type PortfolioSums } from '#/features/portfolio/state/valuation';
import { GlobalEvents } from '#/shell/events';
import { cancelDrawing, drawSoon } from '#/shell/liveDrawing';

/** The sums of the holdings, drawn together with the prices of their rows. */
export function usePortfolioSums(holdings: readonly Entries[]): PortfolioSums {
  // The prices change without React's knowledge.
  'use no memo';
  const [, redraw] = useState(0);
  const symbols = holdings.map(symbolOf).join();
  useEffect(() => {
    const draw = () => redraw((count) => count + 1);
    const follow = () => drawSoon(draw);
    const held = symbols.split(',').filter(Boolean);
    for (const symbol of held) GlobalEvents.on(symbol, follow);
    return () => {
      for (const symbol of held) GlobalEvents.off(symbol, follow);
      cancelDrawing(draw);
    };
  }, [symbols]);
  return calculatePortfolioValue(holdings);
}
