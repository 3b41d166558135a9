import { useEffect, useState } from 'react';
import { DashboardActions, DashboardSelectors } from '#/features/discover/state/dashboardSlice';
import { fetchScreen } from '#/features/discover/state/discoverLoads';
import type { ScreenerPreset } from '#/features/discover/state/screenerFilter';
import { getDefaultPresets } from '#/features/discover/state/screenerPresets';
import {
  changeSelection,
  filterOf,
  type ScreenerSelection,
  type SelectionChange,
} from '#/features/discover/state/screenerSelection';
import { useFollowedQuotes } from '#/features/discover/state/useFollowedQuotes';
import { areMissing, useListQuotes } from '#/features/discover/state/useListQuotes';
import { useAppDispatch, useAppSelector } from '#/services/store';

/** The chosen screen and what it finds, and the filter that the person makes. */
export function useStockScreener() {
  const dispatch = useAppDispatch();
  const [presets] = useState(getDefaultPresets);
  const chosen = useAppSelector(DashboardSelectors.getSavedStockScreenersParametersData);
  const { id = presets[0]?.id } = chosen;
  const symbols = useAppSelector(DashboardSelectors.getScreenersSymbols);
  const isLoading = useAppSelector(DashboardSelectors.isLoadingScreener);
  const hasFailed = useAppSelector(DashboardSelectors.getFailed)?.screener;
  const { quotes } = useListQuotes(symbols, () => dispatch(DashboardActions.setScreenersLoaders(false)));
  useFollowedQuotes(quotes);
  useEffect(() => () => void dispatch(DashboardActions.clearScreenersData()), [dispatch]);

  const [selection, setSelection] = useState<ScreenerSelection>({});
  const [filterModalVisible, setFilterModalVisible] = useState(false);

  return {
    presets,
    selectedPreset: String(id),
    applyPresetSelection: (preset: ScreenerPreset) => {
      if (preset.id === id) return;
      setSelection({});
      fetchScreen(preset);
    },
    quotes,
    isLoading,
    isMissing: areMissing(symbols, quotes, hasFailed),
    retry: () => fetchScreen(chosen),
    selection,
    handleSelection: (change: SelectionChange) => setSelection((chosen) => changeSelection(chosen, change)),
    filterModalVisible,
    setFilterModalVisible,
    applySelectedFilters: () => {
      setFilterModalVisible(false);
      fetchScreen({ preset: filterOf(selection), preset_name: '', id: -1 });
    },
  };
}
