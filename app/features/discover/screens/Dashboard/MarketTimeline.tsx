import { View } from 'react-native';
import { CustomText } from '#/components/CustomText/CustomText';
import { MarketColors } from '#/features/discover/state/marketColors';
import { useMarketCountdown } from '#/features/discover/state/useMarketCountdown';
import { StringConst } from '#/localization/texts';
import { Colors, useTheme } from '#/shell/theme';
import { marketStyles as styles } from './Market.styles';
import { placeOf, timelineOf } from './marketSessions';

const { marketTimeLineGray, marketOrange, marketGreen, marketBlue } = MarketColors;
const colors = [marketTimeLineGray, marketOrange, marketGreen, marketBlue, marketTimeLineGray];

/** The day of New York as a line, with a pointer at now. */
export function MarketTimeline({ isPrePostAllowed = false }: { isPrePostAllowed?: boolean }) {
  const { theme } = useTheme();
  const color = Colors[theme].text.textPrimary;
  const market = useMarketCountdown(isPrePostAllowed);
  const { weekday, minute, segments, ends } = timelineOf(market, isPrePostAllowed);
  return (
    <View style={styles.timeline}>
      <View style={styles.ends}>
        <CustomText variant="semiBoldM">{weekday}</CustomText>
        <CustomText variant="semiBoldM">{StringConst.Common.est}</CustomText>
      </View>
      <View style={styles.track}>
        {segments.map((minutes, index) => (
          <View key={index} style={[styles.segment, { flex: minutes, backgroundColor: colors[index] }]} />
        ))}
        <View style={[styles.pointer, { left: `${placeOf(minute)}%` }]}>
          <View style={[styles.marker, { backgroundColor: color }]} />
          <View style={[styles.triangle, { borderTopColor: color }]} />
        </View>
      </View>
      <View style={styles.labels}>
        {ends.map(({ label, place }) => (
          <CustomText
            key={label}
            variant="mediumS"
            textAlign="center"
            style={[styles.label, { left: `${place}%` }]}
          >
            {label}
          </CustomText>
        ))}
      </View>
    </View>
  );
}
