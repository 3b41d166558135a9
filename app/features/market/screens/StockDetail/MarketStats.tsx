import { View } from 'react-native';
import type { FetchedQuote } from '#/features/market/state/quotes';
import { StringConst } from '#/localization/texts';
import { formatLargeUSD, orUnknown, roundedFigure, UNKNOWN } from '#/shell/money';
import { useTheme } from '#/shell/theme';
import { InfoRows } from './InfoRow';
import { OfProfile } from './OfProfile';
import { figureStyles } from './StockDetail.styles';
import { safeValue } from './safeValue';
import { useFigures } from './useFigures';

const texts = StringConst.StockDetail;

const percent = (value?: number | null) => orUnknown(value, (known) => `${roundedFigure(known)}%`);

/** How large the company is, what it earns and pays, and who owns it. */
export function MarketStats({ symbol, quote }: { symbol: string; quote: FetchedQuote }) {
  const { styles } = useTheme(figureStyles);
  const figure = useFigures(quote);
  return (
    <View style={styles.section}>
      <OfProfile symbol={symbol}>
        {({ sector, institutionalOwnershipPercent, insiderOwnershipPercent }) => (
          <InfoRows
            rows={[
              [
                texts.marketCap,
                orUnknown(safeValue(figure('mktCap')) || undefined, (value) => `$${formatLargeUSD(value)}`),
              ],
              [texts.peRatio, percent(figure('peRatio'))],
              [texts.dividendYield, percent(figure('divYield'))],
              [texts.sector, sector?.sector || UNKNOWN],
              [texts.industry, sector?.industry || UNKNOWN],
              [texts.institutionalOwnershipPercent, percent(institutionalOwnershipPercent)],
              [texts.insiderOwnershipPercent, percent(insiderOwnershipPercent)],
            ]}
          />
        )}
      </OfProfile>
    </View>
  );
}
