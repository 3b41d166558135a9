import { useRef, useState } from 'react';
import { ScrollView, View } from 'react-native';
import { CustomText } from '#/components/CustomText/CustomText';
import { PressableOpacity } from '#/components/PressableOpacity/PressableOpacity';
import { startOf, useLiveQuote } from '#/components/StockRecord/useLiveQuote';
import { DashboardSelectors } from '#/features/discover/state/dashboardSlice';
import { FetchIndicesNames } from '#/features/market/state/indices';
import type { SymbolCboeDetailsResponse } from '#/features/market/state/quotes';
import { clearNavigateToStockDetails } from '#/features/market/state/stockDetail';
import { StringConst } from '#/localization/texts';
import { useAppSelector } from '#/services/store';
import { Svgs } from '#/shell/icons';
import { changeText, cut, getCurrencySymbol, orUnknown } from '#/shell/money';
import { Colors, scale, useTheme } from '#/shell/theme';
import { highlightStyles, TILE_STEP } from './DashboardV2.styles';

/** The index funds as tiles, with an arrow at each end behind which there are more. */
export function Highlight() {
  const { styles } = useTheme(highlightStyles);
  const quotes = useAppSelector(DashboardSelectors.getMainMarketSymbols);
  const strip = useRef<ScrollView>(null);
  const sizes = useRef({ offset: 0, width: 0, content: 0 });
  const [tile, setTile] = useState(0);
  const [isStart, setStart] = useState(true);
  const [isEnd, setEnd] = useState(true);
  if (!quotes.length) return null;

  const measure = (change: Partial<typeof sizes.current>) => {
    sizes.current = { ...sizes.current, ...change };
    const { offset, width, content } = sizes.current;
    setStart(offset <= 0);
    setEnd(offset + width >= content - 1);
  };
  const showTile = (index: number) => {
    const next = Math.min(Math.max(index, 0), quotes.length - 1);
    setTile(next);
    strip.current?.scrollTo({ x: next * TILE_STEP });
  };
  return (
    <View style={styles.strip}>
      {isStart ? <View style={styles.arrow} /> : <Arrow isBack onPress={() => showTile(tile - 1)} />}
      <ScrollView
        ref={strip}
        horizontal
        showsHorizontalScrollIndicator={false}
        scrollEventThrottle={16}
        onLayout={({ nativeEvent }) => measure({ width: nativeEvent.layout.width })}
        onContentSizeChange={(content) => measure({ content })}
        onScroll={({ nativeEvent }) => measure({ offset: nativeEvent.contentOffset.x })}
        contentContainerStyle={styles.tiles}
      >
        {quotes.map((quote) => (
          <HighlightRecord key={quote.getSymbol} data={quote} />
        ))}
      </ScrollView>
      {isEnd ? <View style={styles.arrow} /> : <Arrow onPress={() => showTile(tile + 1)} />}
    </View>
  );
}

function Arrow({ isBack = false, onPress }: { isBack?: boolean; onPress: () => void }) {
  const { theme, styles } = useTheme(highlightStyles);
  return (
    <PressableOpacity
      aria-label={isBack ? StringConst.Common.previous : StringConst.Common.next}
      hitSlop={scale(8)}
      onPress={onPress}
      style={[styles.arrow, styles.circle, isBack && styles.turned]}
    >
      <Svgs.RightArrow width={scale(14)} height={scale(14)} color={Colors[theme].text.textPrimary} />
    </PressableOpacity>
  );
}

function HighlightRecord({ data }: { data: SymbolCboeDetailsResponse }) {
  const { theme, styles } = useTheme(highlightStyles);
  const { getSymbol: symbol, getCurrency: currency, getChange } = data;
  const { lastPx, change, changePercent } = useLiveQuote(symbol, startOf(data));
  const { success, fail } = Colors[theme].toast;
  return (
    <PressableOpacity onPress={() => clearNavigateToStockDetails(data)} style={styles.tile}>
      <CustomText variant="mediumS" numberOfLines={1}>
        {FetchIndicesNames(symbol)}
      </CustomText>
      <CustomText variant="boldM" color={getChange > 0 ? success.primary : fail.primary}>
        {orUnknown(lastPx, (price) => getCurrencySymbol(currency, price))}
      </CustomText>
      <CustomText variant="mediumS">{changeText(change, changePercent, cut)}</CustomText>
    </PressableOpacity>
  );
}
