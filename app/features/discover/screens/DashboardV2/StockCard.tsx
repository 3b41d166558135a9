import { View } from 'react-native';
import { CustomText } from '#/components/CustomText/CustomText';
import { Divider } from '#/components/Divider/Divider';
import { PressableOpacity } from '#/components/PressableOpacity/PressableOpacity';
import { useLiveQuote } from '#/components/StockRecord/useLiveQuote';
import type { ETFDetails, StockDetails } from '#/features/discover/state/screenerAnswers';
import { StringConst } from '#/localization/texts';
import { Svgs } from '#/shell/icons';
import { changeText, formatLargeUSD, formatPercentage, getCurrencySymbol, orUnknown } from '#/shell/money';
import { Colors, scale, useTheme } from '#/shell/theme';
import { cardStyles } from './DashboardV2.styles';

interface StockCardProps {
  data: StockDetails | ETFDetails;
  /** Names the figure at the foot, which is a percentage or an amount by it; none without a name. */
  typeLabel: string;
  onPress: () => void;
}

/** A stock as the screener has found it, with its live price. Two of them fill a row. */
export function StockCard({ data, typeLabel, onPress }: StockCardProps) {
  const { theme, styles } = useTheme(cardStyles);
  return (
    <PressableOpacity activeOpacity={0.9} onPress={onPress} style={styles.card}>
      <LiveFigures data={data} />
      <CustomText variant="regularS" numberOfLines={2} color={Colors[theme].common.gray600}>
        {data.getCompanyName}
      </CustomText>
      <Divider style={styles.line} />
      {!!typeLabel && <Foot data={data} typeLabel={typeLabel} />}
    </PressableOpacity>
  );
}

const useTrendColor = ({ priceChange }: StockCardProps['data']) => {
  const { success, fail } = Colors[useTheme().theme].toast;
  return (priceChange ?? 0) > 0 ? success.primary : fail.primary;
};

/** All of a card that is drawn again when the price moves. */
function LiveFigures({ data }: Pick<StockCardProps, 'data'>) {
  const { styles } = useTheme(cardStyles);
  const { symbol = '', lastPrice, priceChange, priceChangePercent } = data;
  const { lastPx, change, changePercent } = useLiveQuote(symbol, {
    lastPx: lastPrice,
    change: priceChange,
    changePercent: priceChangePercent,
  });
  const money = (amount: number) => getCurrencySymbol('USD', amount);
  return (
    <>
      <View style={styles.ends}>
        <CustomText variant="boldM" numberOfLines={1} style={styles.symbol}>
          {symbol}
        </CustomText>
        <CustomText variant="boldM" color={useTrendColor(data)}>
          {orUnknown(lastPx, money)}
        </CustomText>
      </View>
      <CustomText variant="mediumS">{changeText(change, changePercent, money)}</CustomText>
    </>
  );
}

function Foot({ data, typeLabel }: Omit<StockCardProps, 'onPress'>) {
  const { theme, styles } = useTheme(cardStyles);
  const color = useTrendColor(data);
  const isChange = typeLabel === StringConst.DashboardV2.oneDayChange;
  return (
    <View style={styles.foot}>
      <CustomText variant="mediumS" numberOfLines={1} color={Colors[theme].common.gray600}>
        {`${typeLabel} `}
        <CustomText variant="semiBoldS">
          {isChange
            ? orUnknown(data.priceChangePercent, (percent) => `${formatPercentage(percent, 2)}%`)
            : `$${formatLargeUSD(data.marketCap ?? 0)}`}
        </CustomText>
      </CustomText>
      {isChange && (
        <Svgs.DropdownIcon
          width={scale(16)}
          height={scale(16)}
          color={color}
          style={(data.priceChange ?? 0) > 0 && styles.turned}
        />
      )}
    </View>
  );
}
