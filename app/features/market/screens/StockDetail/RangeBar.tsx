import { useState } from 'react';
import { View } from 'react-native';
import { CustomText } from '#/components/CustomText/CustomText';
import { StringConst } from '#/localization/texts';
import { Colors, useTheme } from '#/shell/theme';
import { MARKER_WIDTH, rangeBarStyles } from './StockDetail.styles';
import { markerPlace, priceText } from './safeValue';

interface RangeBarProps {
  label: string;
  low: number;
  high: number;
  current: number;
}

/** A line from the lowest to the highest price, with a mark where the price is now. */
export function RangeBar({ label, low, high, current }: RangeBarProps) {
  const { theme, styles } = useTheme(rangeBarStyles);
  const [width, setWidth] = useState(0);
  const end = (name: string, price: number) => (
    <View>
      <CustomText variant="mediumS" color={Colors[theme].common.gray600}>
        {name}
      </CustomText>
      <CustomText variant="semiBoldL">{priceText(price)}</CustomText>
    </View>
  );
  return (
    <View>
      <View style={styles.ends}>
        {end(StringConst.StockDetail.low, low)}
        <CustomText variant="mediumM" textAlign="center" color={Colors[theme].common.gray600}>
          {label}
        </CustomText>
        {end(StringConst.StockDetail.high, high)}
      </View>
      <View style={styles.bar} onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)} />
      <View style={styles.room}>
        {width > 0 && high > 0 && (
          <View
            style={[
              styles.marker,
              { left: markerPlace({ low, high, current }, width, MARKER_WIDTH) - MARKER_WIDTH / 2 },
            ]}
          />
        )}
      </View>
    </View>
  );
}
