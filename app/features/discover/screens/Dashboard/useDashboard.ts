import { useEffect, useEffectEvent, useState } from 'react';
import { DashboardActions } from '#/features/discover/state/dashboardSlice';
import {
  fetchDayLists,
  fetchTopETFs,
  fetchTopGainersLosers,
  fetchTopTrending,
} from '#/features/discover/state/discoverLoads';
import { DashboardSectionId } from '#/features/discover/state/sections';
import { DepositActions } from '#/features/funding/state/depositSlice';
import { useForceUpdate } from '#/features/launch/state/useForceUpdate';
import { useLookAgain } from '#/features/market/state/useLookAgain';
import { AuthSelectors } from '#/features/signin/state/authSlice';
import { UserSelector } from '#/features/signin/state/userSlice';
import { useAppDispatch, useAppSelector } from '#/services/store';

const refreshes: Readonly<Record<string, () => Promise<unknown>>> = {
  [DashboardSectionId.TOP_STOCKS]: () => Promise.all([fetchTopTrending(), fetchTopGainersLosers(true)]),
  [DashboardSectionId.TOP_ETFS]: () => fetchTopETFs(),
};

/** What the first tab loads when it is chosen, and its popups. */
export function useDashboard() {
  const dispatch = useAppDispatch();
  const user = useAppSelector(AuthSelectors.getUser);
  const update = useForceUpdate();
  const [section, setSection] = useState<string>(DashboardSectionId.TOP_STOCKS);
  const [isStatusOpen, setStatusOpen] = useState(false);

  const isLinked = Boolean(user?.getAuthUserId && user.hasHarrowenUserLinks);
  const load = useEffectEvent(() => {
    update.fetchForceUpdate(user?.getFirstHarrowenBranchId);
    fetchDayLists({ isFirst: true });
    dispatch(DepositActions.fetchPanReport());
  });
  useEffect(() => {
    if (!isLinked) return;
    load();
    return () => {
      dispatch(DashboardActions.clearTopTrendingStocks());
      dispatch(DashboardActions.clearTopGainersLosers());
    };
  }, [dispatch, isLinked]);
  useLookAgain(
    () => {
      if (isLinked) fetchDayLists();
    },
    { atFirst: true },
  );

  return {
    ...update,
    section,
    setSection,
    isPrePostAllowed: Boolean(useAppSelector(UserSelector.getUserInfo)?.allowPrePost),
    isStatusOpen,
    setStatusOpen,
    onRefresh: () => void refreshes[section]?.(),
  };
}
