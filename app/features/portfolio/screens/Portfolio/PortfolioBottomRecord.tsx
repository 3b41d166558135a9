import { View } from 'react-native';
import { CustomText } from '#/components/CustomText/CustomText';
import { Divider } from '#/components/Divider/Divider';
import { PressableOpacity } from '#/components/PressableOpacity/PressableOpacity';
import { startOf, useLiveQuote } from '#/components/StockRecord/useLiveQuote';
import { symbolOf } from '#/features/portfolio/state/holding';
import type { Entries } from '#/features/portfolio/state/portfolioRecord';
import { StringConst } from '#/localization/texts';
import { Svgs } from '#/shell/icons';
import { changeText, getCurrencySymbol, orUnknown } from '#/shell/money';
import { camelCase } from '#/shell/text';
import { Colors, scale, useTheme } from '#/shell/theme';
import { portfolioStyles } from './PortfolioScreen.styles';

const { Common, StockDetail, Trade } = StringConst;

interface Props {
  data: Entries;
  onBuy: () => void;
  onSell: () => void;
  viewStockInfo: () => void;
}

/** A holding's price of now, and what can be done with it. */
export function PortfolioBottomRecord({ data, onBuy, onSell, viewStockInfo }: Props) {
  const { theme, styles } = useTheme(portfolioStyles);
  const { quote, symbol } = data;
  return (
    <View style={styles.popup}>
      <View style={styles.line}>
        <View style={styles.name}>
          <CustomText variant="boldL" numberOfLines={1}>
            {camelCase(quote?.companyName) || '-'}
          </CustomText>
          <CustomText variant="mediumM">{symbol || '-'}</CustomText>
        </View>
        <HoldingPrice data={data} />
      </View>
      <Divider />
      <View style={styles.line}>
        <PressableOpacity onPress={onSell} style={[styles.button, styles.sell]}>
          <CustomText variant="boldL" style={styles.buttonText}>
            {Common.exit}
          </CustomText>
        </PressableOpacity>
        <PressableOpacity onPress={onBuy} style={[styles.button, styles.buy]}>
          <CustomText variant="boldL" style={styles.buttonText}>
            {Common.add}
          </CustomText>
        </PressableOpacity>
      </View>
      <Divider />
      <PressableOpacity onPress={viewStockInfo} style={styles.link}>
        <CustomText variant="semiBoldL" style={styles.linkText}>
          {StockDetail.viewStockInfo}
        </CustomText>
        <Svgs.RightArrow width={scale(18)} height={scale(18)} color={Colors[theme].text.textBrand} />
      </PressableOpacity>
    </View>
  );
}

function HoldingPrice({ data }: { data: Entries }) {
  const { theme, styles } = useTheme(portfolioStyles);
  const { quote, currency } = data;
  const { lastPx, change, changePercent } = useLiveQuote(symbolOf(data), startOf(quote ?? {}));
  // The direction is that of the portfolio's last load: it doesn't flicker with the price.
  const isUp = (quote?.preciseChange ?? 0) > 0;
  const color = isUp ? Colors[theme].toast.success.primary : Colors[theme].toast.fail.primary;
  const money = (amount: number) => getCurrencySymbol(currency || undefined, amount, false);
  return (
    <View style={styles.price}>
      <CustomText>
        {`${Trade.ltp} `}
        <CustomText variant="boldL">{orUnknown(lastPx, money)}</CustomText>
      </CustomText>
      <View style={styles.change}>
        <CustomText variant="semiBoldM" color={color}>
          {changeText(change, changePercent, money)}
        </CustomText>
        <Svgs.ArrowDownWhiteIcon
          width={scale(16)}
          height={scale(16)}
          color={color}
          style={isUp && { transform: [{ rotate: '180deg' }] }}
        />
      </View>
    </View>
  );
}
