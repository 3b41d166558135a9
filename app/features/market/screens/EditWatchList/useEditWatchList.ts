import { useRoute } from '@react-navigation/native';
import { useState } from 'react';
import { useWatchListEquity } from '#/features/market/state/useWatchListEquity';
import { WatchListActions } from '#/features/market/state/watchlistSlice';
import {
  DeleteWatchlistEntryModel,
  EditWatchListNameModel,
  type WatchListResponse,
} from '#/features/market/state/watchlists';
import { useAppDispatch } from '#/services/store';
import { navigateBack } from '#/shell/navigation';

export function useEditWatchList() {
  const dispatch = useAppDispatch();
  const { watchListItem: opened } = (useRoute().params ?? {}) as { watchListItem?: WatchListResponse };
  const { watchList, watchListsEquity } = useWatchListEquity();
  const list = watchList.find(({ getId }) => getId === opened?.getId);
  const [editWatchListName, setEditWatchListName] = useState(opened?.getName ?? '');
  const symbols = (list?.getEntries ?? []).map(({ getSymbol }) => getSymbol);

  return {
    enrichedRecords: watchListsEquity.filter(({ getSymbol }) => symbols.includes(getSymbol)),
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
