import { View } from 'react-native';
import type { FetchedQuote } from '#/features/market/state/quotes';
import { SymbolSelector } from '#/features/market/state/symbolSlice';
import { StringConst } from '#/localization/texts';
import { useAppSelector } from '#/services/store';
import { formatLargeUSD, roundedFigure } from '#/shell/money';
import { useTheme } from '#/shell/theme';
import { InfoRows } from './InfoRow';
import { figureStyles } from './StockDetail.styles';
import { figureText, safeValue, UNKNOWN } from './safeValue';
import { useFigures } from './useFigures';

const texts = StringConst.StockDetail;

const percent = (value?: number | null) => figureText(value, (known) => `${roundedFigure(known)}%`);

/** How large the company is, what it earns and pays, and who owns it. */
export function MarketStats({ quote }: { quote: FetchedQuote }) {
  const { styles } = useTheme(figureStyles);
  const profile = useAppSelector(SymbolSelector.getInsightQuoteProfileSymbol);
  const figure = useFigures(quote);
  if (!profile) return null;
  const { sector, institutionalOwnershipPercent, insiderOwnershipPercent } = profile;
  const rows = [
    [texts.marketCap, figureText(figure('mktCap'), (value) => `$${formatLargeUSD(safeValue(value))}`)],
    [texts.peRatio, percent(figure('peRatio'))],
    [texts.dividendYield, percent(figure('divYield'))],
    [texts.sector, sector?.sector],
    [texts.industry, sector?.industry],
    [texts.institutionalOwnershipPercent, percent(institutionalOwnershipPercent)],
    [texts.insiderOwnershipPercent, percent(insiderOwnershipPercent)],
  ] as const;
  return (
    <View style={styles.section}>
      <InfoRows rows={rows.map(([label, value]) => [label, value || UNKNOWN])} />
    </View>
  );
}
