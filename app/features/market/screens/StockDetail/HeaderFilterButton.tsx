import { useState } from 'react';
import { AddToWatchlistPopup } from '#/features/market/components/AddToWatchlistPopup/AddToWatchlistPopup';
import { WatchListSelector } from '#/features/market/state/watchlistSlice';
import type { WatchListResponse } from '#/features/market/state/watchlists';
import { StringConst } from '#/localization/texts';
import { useAppSelector } from '#/services/store';
import { Svgs } from '#/shell/icons';
import { Colors, scale, useTheme } from '#/shell/theme';

const { addToWatchlist, inWatchlist } = StringConst.Label;

const useIsSymbolInAlreadyWatchlist = (symbol: string, lists: readonly WatchListResponse[]) =>
  lists.some(({ getEntries }) => getEntries.some(({ getSymbol }) => symbol !== '' && getSymbol === symbol));

/** Tells whether somebody watches the symbol, and lets them choose the list. */
export function HeaderFilterButton({ symbol }: { symbol: string }) {
  const { theme } = useTheme();
  const [isOpen, setOpen] = useState(false);
  const isWatched = useIsSymbolInAlreadyWatchlist(symbol, useAppSelector(WatchListSelector.getWatchList));
  const { text, toast } = Colors[theme];
  return (
    <>
      <Svgs.AddSquareIcon
        width={scale(28)}
        height={scale(28)}
        aria-label={isWatched ? `${addToWatchlist}, ${inWatchlist}` : addToWatchlist}
        color={isWatched ? toast.success.primary : text.textPrimary}
        onPress={() => setOpen(true)}
      />
      <AddToWatchlistPopup showAddPopup={isOpen} symbol={symbol} onClose={() => setOpen(false)} />
    </>
  );
}
