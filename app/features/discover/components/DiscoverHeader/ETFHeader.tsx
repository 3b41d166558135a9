import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { CustomText } from '#/components/CustomText/CustomText';
import { startOf, useLiveQuote } from '#/components/StockRecord/useLiveQuote';
import { DashboardSelectors } from '#/features/discover/state/dashboardSlice';
import { fetchMarketSymbols } from '#/features/discover/state/discoverLoads';
import type { SymbolCboeDetailsResponse } from '#/features/market/state/quotes';
import { useLookAgain } from '#/features/market/state/useLookAgain';
import { useWebSocketSymbols } from '#/features/market/state/useWebSocketSymbols';
import { AuthSelectors } from '#/features/signin/state/authSlice';
import { StringConst } from '#/localization/texts';
import { useAppSelector } from '#/services/store';
import { COMMON_VALUE } from '#/shell/constants';
import { changeText, cut, getCurrencySymbol, orUnknown } from '#/shell/money';
import { Colors, scale, type ThemeMode, useTheme } from '#/shell/theme';
import { CustomMarquee } from './CustomMarquee';

/** The index funds, going by with their prices. */
export function ETFHeader() {
  const { theme, styles } = useTheme(etfStyles);
  const quotes = useAppSelector(DashboardSelectors.getMainMarketSymbols);
  const isLinked = useAppSelector(AuthSelectors.getUser)?.hasHarrowenUserLinks;
  useLookAgain(() => void (isLinked && fetchMarketSymbols()), { atFirst: true });
  useWebSocketSymbols(COMMON_VALUE.mainSymbols);
  return (
    <View style={styles.strip}>
      <View style={styles.title}>
        <CustomText variant="boldS" color={Colors[theme].text.textWhite}>
          {StringConst.DashboardV3.etfIndices}
        </CustomText>
      </View>
      <CustomMarquee>
        {quotes.map((quote, index) => (
          <ETFRecord key={index} data={quote} />
        ))}
      </CustomMarquee>
    </View>
  );
}

function ETFRecord({ data }: { data: SymbolCboeDetailsResponse }) {
  const { theme, styles } = useTheme(etfStyles);
  const { getSymbol: symbol, getCurrency: currency } = data;
  const { lastPx, change, changePercent } = useLiveQuote(symbol, startOf(data));
  const { success, fail } = Colors[theme].toast;
  // Wide enough for larger letters too, and the same whatever the price: another width would begin the round anew.
  const { fontScale } = useWindowDimensions();
  return (
    <View style={[styles.record, { width: scale(200) * Math.max(1, fontScale) }]}>
      <CustomText variant="boldS" numberOfLines={1}>
        {symbol}
      </CustomText>
      <CustomText variant="boldM" numberOfLines={1}>
        {orUnknown(lastPx, (price) => getCurrencySymbol(currency, price))}
      </CustomText>
      <CustomText numberOfLines={1} color={(change ?? 0) > 0 ? success.primary : fail.primary}>
        {changeText(change, changePercent, cut)}
      </CustomText>
    </View>
  );
}

const etfStyles = (theme: ThemeMode) =>
  StyleSheet.create({
    strip: { flexDirection: 'row', alignItems: 'center', height: scale(40) },
    title: {
      justifyContent: 'center',
      height: scale(28),
      paddingHorizontal: scale(12),
      borderTopRightRadius: scale(14),
      borderBottomRightRadius: scale(14),
      backgroundColor: Colors[theme].background.bgHeader,
    },
    record: { flexDirection: 'row', alignItems: 'center', gap: 8, paddingLeft: scale(12) },
  });
