import { useState } from 'react';
import { removeFromWatchlist, settleChange } from '#/features/market/state/changeWatchlist';
import { rowsOf, useWatchListEquity } from '#/features/market/state/useWatchListEquity';
import { WatchListActions } from '#/features/market/state/watchlistSlice';
import { EditWatchListNameModel } from '#/features/market/state/watchlists';
import { useAppDispatch } from '#/services/store';
import { navigateBack, useRouteParams } from '#/shell/navigation';
import { AppRoute } from '#/shell/routes';

export function useEditWatchList() {
  const dispatch = useAppDispatch();
  const { watchListItem: opened } = useRouteParams(AppRoute.EDIT_WATCH_LIST);
  const { watchList, watchListsEquity } = useWatchListEquity();
  const list = watchList.find(({ getId }) => getId === opened?.getId);
  // Until somebody types, the field follows the list: its last new name may still be on its way.
  const [typedName, setTypedName] = useState<string>();
  const name = (list ?? opened)?.getName ?? '';
  const editWatchListName = typedName ?? name;

  return {
    enrichedRecords: rowsOf(list, watchListsEquity),
    editWatchListName,
    setEditWatchListName: setTypedName,
    isRenamed: editWatchListName.trim() !== name.trim(),
    handleDeleteToWatchlist: async (symbol: string) => {
      if (opened) await removeFromWatchlist(opened.getId, symbol);
    },
    updateWatchlistName: () => {
      const newName = editWatchListName.trim();
      if (!newName || !opened?.getId) return;
      const { getId, getColor, getDescription } = opened;
      settleChange(
        dispatch(
          WatchListActions.editWatchListNameRequest(
            EditWatchListNameModel.getObject(getId, getColor, getDescription, newName),
          ),
        ),
      );
      navigateBack();
    },
  };
}
