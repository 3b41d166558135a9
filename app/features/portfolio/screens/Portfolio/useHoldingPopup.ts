import { useState } from 'react';
import { useAfterClosing } from '#/components/CustomBottomSheet/useAfterClosing';
import { clearNavigateToStockDetails } from '#/features/market/state/stockDetail';
import type { Entries } from '#/features/portfolio/state/portfolioRecord';
import { navigateWithPush } from '#/shell/navigation';
import { AppRoute } from '#/shell/routes';

/** What can be done with the holding that was pressed. */
export function useHoldingPopup() {
  /** It stays while its popup closes. */
  const [holding, setHolding] = useState<Entries>();
  const [isOpen, setOpen] = useState(false);
  const { afterClosing, runWaiting } = useAfterClosing();

  const closeAnd = (next: () => void) => () => {
    afterClosing(next);
    setOpen(false);
  };
  const order = (isBuy: boolean) => () => {
    const { quote, quantity } = holding ?? {};
    navigateWithPush(AppRoute.BUY_SELL, {
      isBuy,
      data: quote,
      isModify: false,
      from: AppRoute.PORTFOLIO,
      qty: quantity,
    });
  };
  return {
    holding,
    isOpen,
    open: (pressed: Entries) => {
      setHolding(pressed);
      setOpen(true);
    },
    onClosed: () => {
      setOpen(false);
      runWaiting();
    },
    actions: {
      onBuy: closeAnd(order(true)),
      onSell: closeAnd(order(false)),
      viewStockInfo: closeAnd(() => holding?.quote && clearNavigateToStockDetails(holding.quote)),
    },
  };
}
