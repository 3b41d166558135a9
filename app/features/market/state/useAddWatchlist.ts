import { useState } from 'react';
import { StringConst } from '#/localization/texts';
import { useAppDispatch, useAppSelector } from '#/services/store';
import { COMMON_VALUE } from '#/shell/constants';
import { formatString } from '#/shell/text';
import { ToastHolder, ToastType } from '#/shell/toast';
import { checkWatchlist, watchlistQuotes } from './checkWatchlist';
import { WatchListActions, WatchListSelector } from './watchlistSlice';
import { AddWatchlistEntryModel, DeleteWatchlistEntryModel } from './watchlists';

const { watchListLimit, watchListAddSuccess } = StringConst.WatchList;

/** Puts a symbol into one of the lists; it leaves the one that held it. */
export function useAddWatchlist(symbol: string, isShown: boolean) {
  const dispatch = useAppDispatch();
  const watchList = useAppSelector(WatchListSelector.getWatchList);
  const holder = watchList.find(({ getEntries }) => getEntries.some((entry) => entry.getSymbol === symbol));
  const [chosenId, setChosenId] = useState<number>();

  // A choice counts for one opening of the popup.
  const [opened, setOpened] = useState({ symbol, isShown });
  if (opened.symbol !== symbol || opened.isShown !== isShown) {
    setOpened({ symbol, isShown });
    if (isShown) setChosenId(undefined);
  }
  const selectedId = chosenId ?? holder?.getId;

  const addWatchlistBtn = async () => {
    const target = watchList.find(({ getId }) => getId === selectedId);
    if (!target || target === holder) return;
    if (target.getEntries.length > COMMON_VALUE.addWatchListLimit)
      return ToastHolder.toastMessage({ type: ToastType.fail, message: watchListLimit });

    const outcome = await dispatch(
      WatchListActions.addEntryToWatchlistRequest(
        AddWatchlistEntryModel.getObject(target.getId, [{ symbol, type: 'equity' }]),
      ),
    );
    if (!WatchListActions.addEntryToWatchlistRequest.fulfilled.match(outcome)) return;
    const msg = outcome.payload.response?.getName;
    ToastHolder.toastMessage({
      type: ToastType.success,
      message: formatString(watchListAddSuccess, { msg }),
    });
    if (holder)
      await dispatch(
        WatchListActions.deleteEntryFromWatchlistRequest(
          DeleteWatchlistEntryModel.getObject(holder.getId, [{ symbol }]),
        ),
      );
    // Only now: an answer from before the removal would bring the symbol back to its old list.
    await checkWatchlist(watchlistQuotes(), false);
  };

  return {
    watchList,
    selectedId,
    updateWatchlistSelection: setChosenId,
    resetSelection: () => setChosenId(undefined),
    addWatchlistBtn,
  };
}
