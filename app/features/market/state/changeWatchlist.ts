import { currentSession } from '#/services/session';
import { dispatch } from '#/services/store';
import { checkWatchlist, watchlistQuotes } from './checkWatchlist';
import { WatchListActions } from './watchlistSlice';
import { DeleteWatchlistEntryModel } from './watchlists';

/** Waits for a change of a list. The stored lists tell afterwards whether it was done, also if its answer was lost. */
export async function settleChange(change: Promise<{ payload?: object }>) {
  const session = currentSession();
  const { payload } = await change;
  const isUnknown = payload && 'isRefused' in payload && !payload.isRefused;
  if (isUnknown && session === currentSession()) await checkWatchlist(watchlistQuotes(), false);
}

export const removeFromWatchlist = (id: number, symbol: string) =>
  settleChange(
    dispatch(
      WatchListActions.deleteEntryFromWatchlistRequest(DeleteWatchlistEntryModel.getObject(id, [{ symbol }])),
    ),
  );
