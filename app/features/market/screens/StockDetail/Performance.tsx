import { View } from 'react-native';
import type { FetchedQuote } from '#/features/market/state/quotes';
import { StringConst } from '#/localization/texts';
import { formatToFixed, UNKNOWN } from '#/shell/money';
import { useTheme } from '#/shell/theme';
import { InfoRows } from './InfoRow';
import { RangeBar } from './RangeBar';
import { figureStyles } from './StockDetail.styles';
import { priceText, safeValue } from './safeValue';
import { useFigures } from './useFigures';

const texts = StringConst.StockDetail;

/** Where the price stands between its lowest and its highest, and the figures of the day. */
export function Performance({ quote }: { quote: FetchedQuote }) {
  const { styles } = useTheme(figureStyles);
  const figure = useFigures(quote);
  const value = (name: Parameters<typeof figure>[0]) => safeValue(figure(name));
  const current = value('lastPx') || safeValue(quote.tradePrice) || safeValue(quote.lastPrice);
  const volume = value('volume');
  const beta = formatToFixed(value('fundBeta'), 2);
  return (
    <View style={styles.section}>
      <RangeBar label={texts.dayPriceRange} low={value('lowPx')} high={value('highPx')} current={current} />
      <RangeBar
        label={texts.fiftyTwoWeekPriceRange}
        low={value('low52wPx')}
        high={value('high52wPx')}
        current={current}
      />
      <InfoRows
        rows={[
          [texts.open, priceText(value('openPx'))],
          [texts.previousClose, priceText(value('yestClosePx'))],
          [texts.volume, volume ? volume.toLocaleString('en') : UNKNOWN],
          [texts.beta, Number(beta) ? beta : UNKNOWN],
          [texts.currency, quote.currency || (quote.lastPrice === undefined ? UNKNOWN : texts.notAvailable)],
        ]}
      />
    </View>
  );
}
