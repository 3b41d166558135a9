import { useState } from 'react';
import { useAfterClosing } from '#/components/CustomBottomSheet/useAfterClosing';
import { StockRecordData } from '#/features/market/state/quotes';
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
  /** Without a quote that names its symbol, the holding's alone goes along: the next screen asks for the rest. */
  const stock = () =>
    holding?.quote?.symbol ? holding.quote : StockRecordData.of({ symbol: holding?.symbol });
  const order = (isBuy: boolean) => () =>
    navigateWithPush(AppRoute.BUY_SELL, {
      isBuy,
      data: stock(),
      isModify: false,
      from: AppRoute.PORTFOLIO,
      qty: holding?.quantity,
    });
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
      viewStockInfo: closeAnd(() => clearNavigateToStockDetails(stock())),
    },
  };
}
