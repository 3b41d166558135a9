import { useEffect, useState } from 'react';
import { StringConst } from '#/localization/texts';
import { dispatch, getStorage, useAppSelector } from '#/services/store';
import { COMMON_VALUE } from '#/shell/constants';
import { formatString } from '#/shell/text';
import { ToastHolder, ToastType } from '#/shell/toast';
import { checkWatchlist, watchlistQuotes } from './checkWatchlist';
import { WatchListActions, WatchListSelector } from './watchlistSlice';
import { AddWatchlistEntryModel, DeleteWatchlistEntryModel, type WatchListResponse } from './watchlists';

const { watchListLimit, watchListAddSuccess } = StringConst.WatchList;

const holds = ({ getEntries }: WatchListResponse, symbol: string) =>
  getEntries.some((entry) => entry.getSymbol === symbol);

/** Puts the symbol into the list and takes it out of the others. */
async function moveTo(listId: number | undefined, symbol: string) {
  const lists = () => {
    const state = getStorage();
    return state ? WatchListSelector.getWatchList(state) : [];
  };
  const target = lists().find(({ getId }) => getId === listId);
  if (!target || holds(target, symbol)) return;
  if (target.getEntries.length > COMMON_VALUE.addWatchListLimit)
    return ToastHolder.toastMessage({ type: ToastType.fail, message: watchListLimit });

  const outcome = await dispatch(
    WatchListActions.addEntryToWatchlistRequest(
      AddWatchlistEntryModel.getObject(target.getId, [{ symbol, type: 'equity' }]),
    ),
  );
  if (!WatchListActions.addEntryToWatchlistRequest.fulfilled.match(outcome)) return;
  const msg = outcome.payload.response?.getName;
  ToastHolder.toastMessage({ type: ToastType.success, message: formatString(watchListAddSuccess, { msg }) });
  for (const list of lists())
    if (list.getId !== target.getId && holds(list, symbol))
      await dispatch(
        WatchListActions.deleteEntryFromWatchlistRequest(
          DeleteWatchlistEntryModel.getObject(list.getId, [{ symbol }]),
        ),
      );
  // Only now: an answer from before the removal would bring the symbol back to its old list.
  await checkWatchlist(watchlistQuotes(), false);
}

/** One move after the other: whoever chooses twice in a hurry finds the symbol where they wanted it last. */
let moving = Promise.resolve();

/** Puts a symbol into one of the lists; it leaves the one that held it. */
export function useAddWatchlist(symbol: string, isShown: boolean) {
  const watchList = useAppSelector(WatchListSelector.getWatchList);
  const holder = watchList.find((list) => holds(list, symbol));
  const [chosenId, setChosenId] = useState<number>();

  // Everybody has lists: without one, the load at the start has failed.
  const isMissing = isShown && !watchList.length;
  useEffect(() => {
    if (isMissing) checkWatchlist(watchlistQuotes());
  }, [isMissing]);

  // A choice counts for one opening of the popup.
  const [opened, setOpened] = useState({ symbol, isShown });
  if (opened.symbol !== symbol || opened.isShown !== isShown) {
    setOpened({ symbol, isShown });
    if (isShown) setChosenId(undefined);
  }
  const selectedId = chosenId ?? holder?.getId;

  return {
    watchList,
    selectedId,
    updateWatchlistSelection: setChosenId,
    resetSelection: () => setChosenId(undefined),
    addWatchlistBtn: () => {
      const move = () => moveTo(selectedId, symbol);
      moving = moving.then(move, move);
      return moving;
    },
  };
}
