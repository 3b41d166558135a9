import { useEffect } from 'react';
import { DashboardActions, DashboardSelectors } from '#/features/discover/state/dashboardSlice';
import { fetchMarketNewsFullDetail } from '#/features/discover/state/discoverLoads';
import { useLookAgain } from '#/features/market/state/useLookAgain';
import { useAppDispatch, useAppSelector } from '#/services/store';
import { useRouteParams } from '#/shell/navigation';
import { AppRoute } from '#/shell/routes';

/** The article that the screen was opened for. It is kept while the page of one of its symbols lies above. */
export function useNewsDetails() {
  const dispatch = useAppDispatch();
  const { id } = useRouteParams(AppRoute.NEWS_DETAIL);
  const article = useAppSelector(DashboardSelectors.getFullNewsArticles);
  useEffect(() => {
    fetchMarketNewsFullDetail(id);
    return () => void dispatch(DashboardActions.clearFullNewsArticles());
  }, [id, dispatch]);
  useLookAgain(() => void (article || fetchMarketNewsFullDetail(id)));
  return {
    article,
    hasFailed: Boolean(useAppSelector(DashboardSelectors.getFailed)?.article),
    load: () => fetchMarketNewsFullDetail(id),
  };
}
