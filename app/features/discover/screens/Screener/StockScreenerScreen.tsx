import { useEffect, useState } from 'react';
import { ScrollView, View } from 'react-native';
import { CustomDropDown } from '#/components/CustomDropDown/CustomDropDown';
import { CustomHeader } from '#/components/CustomHeader/CustomHeader';
import { CustomText } from '#/components/CustomText/CustomText';
import { StockListShimmerEffect } from '#/components/Shimmers/Shimmers';
import { QuoteRows } from '#/features/discover/components/QuoteRows';
import { DashboardActions, DashboardSelectors } from '#/features/discover/state/dashboardSlice';
import { fetchScreen } from '#/features/discover/state/discoverLoads';
import { getDefaultPresets } from '#/features/discover/state/screenerPresets';
import { useFollowedQuotes } from '#/features/discover/state/useFollowedQuotes';
import { useListQuotes } from '#/features/discover/state/useListQuotes';
import { StringConst } from '#/localization/texts';
import { useAppDispatch, useAppSelector } from '#/services/store';
import { useTheme } from '#/shell/theme';
import { screenerStyles } from './Screener.styles';

const { ApiError, Common, DashboardV3 } = StringConst;

/** What the chosen screen finds. */
export function StockScreenerScreen() {
  const dispatch = useAppDispatch();
  const { styles } = useTheme(screenerStyles);
  const [presets] = useState(getDefaultPresets);
  const chosen = useAppSelector(DashboardSelectors.getSavedStockScreenersParametersData);
  const symbols = useAppSelector(DashboardSelectors.getScreenersSymbols);
  const isLoading = useAppSelector(DashboardSelectors.isLoadingScreener);
  const hasFailed = useAppSelector(DashboardSelectors.getFailed)?.screener;
  const quotes = useListQuotes(symbols, () => dispatch(DashboardActions.setScreenersLoaders(false)));
  useFollowedQuotes(quotes);
  useEffect(() => () => void dispatch(DashboardActions.clearScreenersData()), [dispatch]);

  const isMissing = hasFailed || (symbols.length > 0 && !quotes.length);
  return (
    <View style={styles.page}>
      <CustomHeader showBack title={DashboardV3.screener} />
      <View style={styles.choice}>
        <CustomDropDown
          pickerItems={presets}
          labelKey="preset_name"
          valueKey="id"
          selectedItem={String(chosen.id ?? '')}
          onSelected={(preset) => {
            if (preset.id !== chosen.id) fetchScreen(preset);
          }}
          disabled={isLoading}
          hideSearch
        />
      </View>
      <ScrollView showsVerticalScrollIndicator={false} contentContainerStyle={styles.list}>
        {isLoading ? <StockListShimmerEffect count={5} /> : <QuoteRows quotes={quotes} />}
        {!isLoading && !quotes.length && (
          <CustomText style={styles.empty}>
            {isMissing ? ApiError.somethingWentWrong : Common.noMatchingStocksFound}
          </CustomText>
        )}
      </ScrollView>
    </View>
  );
}
