import { useState } from 'react';
import { rowsOf, useWatchListEquity } from '#/features/market/state/useWatchListEquity';
import { WatchListActions } from '#/features/market/state/watchlistSlice';
import { DeleteWatchlistEntryModel, EditWatchListNameModel } from '#/features/market/state/watchlists';
import { useAppDispatch } from '#/services/store';
import { navigateBack, useRouteParams } from '#/shell/navigation';
import { AppRoute } from '#/shell/routes';

export function useEditWatchList() {
  const dispatch = useAppDispatch();
  const { watchListItem: opened } = useRouteParams(AppRoute.EDIT_WATCH_LIST);
  const { watchList, watchListsEquity } = useWatchListEquity();
  const list = watchList.find(({ getId }) => getId === opened?.getId);
  const [editWatchListName, setEditWatchListName] = useState(opened?.getName ?? '');

  return {
    enrichedRecords: rowsOf(list, watchListsEquity),
    editWatchListName,
    setEditWatchListName,
    isRenamed: editWatchListName.trim() !== (list?.getName ?? '').trim(),
    handleDeleteToWatchlist: (symbol: string) =>
      dispatch(
        WatchListActions.deleteEntryFromWatchlistRequest(
          DeleteWatchlistEntryModel.getObject(opened?.getId, [{ symbol }]),
        ),
      ),
    updateWatchlistName: () => {
      const name = editWatchListName.trim();
      if (!name || !opened?.getId) return;
      dispatch(
        WatchListActions.editWatchListNameRequest(
          EditWatchListNameModel.getObject(opened.getId, opened.getColor, opened.getDescription, name),
        ),
      );
      navigateBack();
    },
  };
}
