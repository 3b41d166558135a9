import { useMemo } from 'react';
import { DashboardSelectors } from '#/features/discover/state/dashboardSlice';
import { LevelCodeToIndustryMap } from '#/features/discover/state/sectors';
import { useAppSelector } from '#/services/store';

/** The symbols of a sector's funds: the same list until it changes, since their quotes are loaded for each new one. */
export function useSectorFunds(code: string): readonly string[] {
  const breakdown = useAppSelector(DashboardSelectors.getEtfBreakdown);
  return useMemo(
    () => (breakdown?.[LevelCodeToIndustryMap[code] ?? ''] ?? []).flatMap(({ symbol }) => symbol ?? []),
    [breakdown, code],
  );
}
