import { View } from 'react-native';
import { AppFastImage } from '#/components/AppFastImage/AppFastImage';
import { CustomText } from '#/components/CustomText/CustomText';
import { PressableOpacity } from '#/components/PressableOpacity/PressableOpacity';
import { StringConst } from '#/localization/texts';
import { Svgs } from '#/shell/icons';
import { Colors, scale, useTheme } from '#/shell/theme';
import { LivePrice } from './LivePrice';
import { stockRecordStyles as styles } from './StockRecord.styles';
import { startOf } from './useLiveQuote';

/** A quote of the quote service, or a plain copy of one. */
export interface QuoteRecord {
  symbol?: string | null;
  companyName?: string | null;
  currency?: string | null;
  lastPrice?: number | null;
  change?: number | null;
  changePercent?: number | null;
  readonly getSymbol?: string;
  readonly getFullCompanyName?: string;
  readonly getCurrency?: string;
}

export interface StockRecordProps {
  data: QuoteRecord;
  /** An icon takes the place of the price. */
  showAddIcon?: boolean;
  isAlreadyInWatchlist?: boolean;
  onAddIconPress?: (symbol: string) => void;
  showDeleteIcon?: boolean;
  onDelete?: () => void;
  onPressItem?: () => void;
  onLongPress?: () => void;
}

const { addToWatchlist, inWatchlist } = StringConst.Label;

interface QuoteRowProps extends StockRecordProps {
  /** Without it the name takes as many lines as it needs. */
  nameLines?: number;
  hasBrackets?: boolean;
}

export function QuoteRow({
  data,
  nameLines,
  hasBrackets,
  showAddIcon = false,
  isAlreadyInWatchlist,
  onAddIconPress,
  showDeleteIcon = false,
  onDelete,
  onPressItem,
  onLongPress,
}: QuoteRowProps) {
  const { theme } = useTheme();
  const { common, text, toast } = Colors[theme];
  const symbol = data.getSymbol ?? data.symbol ?? '';
  const name = data.getFullCompanyName ?? data.companyName;
  const item = [styles.item, !nameLines && styles.wideGap];
  const icon = { width: scale(24), height: scale(24) };

  const content = (
    <>
      <AppFastImage symbol={symbol} />
      <View style={styles.texts}>
        {Boolean(name) && (
          <CustomText
            variant="semiBoldM"
            color={common.gray600}
            numberOfLines={nameLines}
            ellipsizeMode="tail"
            style={styles.name}
          >
            {name}
          </CustomText>
        )}
        <CustomText variant="h6" style={styles.symbol}>
          {symbol}
        </CustomText>
      </View>
      <LivePrice
        symbol={symbol}
        currency={data.getCurrency ?? data.currency}
        start={startOf(data)}
        hidden={showAddIcon || showDeleteIcon}
        hasBrackets={hasBrackets}
      />
    </>
  );
  return (
    <View style={styles.row}>
      {onPressItem || onLongPress ? (
        <PressableOpacity
          activeOpacity={0.9}
          onPress={() => onPressItem?.()}
          onLongPress={onLongPress && (() => onLongPress())}
          style={item}
        >
          {content}
        </PressableOpacity>
      ) : (
        <View style={item}>{content}</View>
      )}
      {showAddIcon && (
        <Svgs.AddSquareIcon
          {...icon}
          aria-label={`${addToWatchlist} ${symbol}${isAlreadyInWatchlist ? `, ${inWatchlist}` : ''}`}
          color={isAlreadyInWatchlist ? toast.success.primary : text.textPrimary}
          onPress={() => onAddIconPress?.(symbol)}
        />
      )}
      {showDeleteIcon && (
        <Svgs.DeleteIcon
          {...icon}
          aria-label={`${StringConst.Common.delete} ${symbol}`}
          color={text.textRed}
          onPress={() => onDelete?.()}
        />
      )}
    </View>
  );
}
