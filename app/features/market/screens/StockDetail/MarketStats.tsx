import { View } from 'react-native';
import type { FetchedQuote } from '#/features/market/state/quotes';
import { SymbolSelector } from '#/features/market/state/symbolSlice';
import { StringConst } from '#/localization/texts';
import { useAppSelector } from '#/services/store';
import { formatLargeUSD, roundedFigure } from '#/shell/money';
import { useTheme } from '#/shell/theme';
import { InfoRows } from './InfoRow';
import { figureStyles } from './StockDetail.styles';
import { safeValue } from './safeValue';
import { useFigures } from './useFigures';

const texts = StringConst.StockDetail;

const percent = (value?: number | null) =>
  value === undefined || value === null ? '' : `${roundedFigure(value)}%`;

/** How large the company is, what it earns and pays, and who owns it. */
export function MarketStats({ quote }: { quote: FetchedQuote }) {
  const { styles } = useTheme(figureStyles);
  const profile = useAppSelector(SymbolSelector.getInsightQuoteProfileSymbol);
  const figure = useFigures(quote);
  if (!profile) return null;
  const { sector, institutionalOwnershipPercent, insiderOwnershipPercent } = profile;
  const rows = [
    [texts.marketCap, `$${formatLargeUSD(safeValue(figure('mktCap')))}`],
    [texts.peRatio, percent(figure('peRatio'))],
    [texts.dividendYield, percent(figure('divYield'))],
    [texts.sector, sector?.sector],
    [texts.industry, sector?.industry],
    [texts.institutionalOwnershipPercent, percent(institutionalOwnershipPercent)],
    [texts.insiderOwnershipPercent, percent(insiderOwnershipPercent)],
  ] as const;
  return (
    <View style={styles.section}>
      <InfoRows rows={rows.map(([label, value]) => [label, value || '-'])} />
    </View>
  );
}
