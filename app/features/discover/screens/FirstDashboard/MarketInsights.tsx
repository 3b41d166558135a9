import { View } from 'react-native';
import { CustomText } from '#/components/CustomText/CustomText';
import { PressableOpacity } from '#/components/PressableOpacity/PressableOpacity';
import { StringConst } from '#/localization/texts';
import { Svgs } from '#/shell/icons';
import { navigateWithPush } from '#/shell/navigation';
import { AppRoute } from '#/shell/routes';
import { Colors, useTheme } from '#/shell/theme';
import { marketInsightsStyles } from './FirstDashboard.styles';

const { title, sectoral, fiidii, ipo, charts } = StringConst.MarketInsights;

const tiles = [
  { label: sectoral, SVGImage: Svgs.SectorIcon, routeName: AppRoute.SECTORIAL },
  { label: fiidii, SVGImage: Svgs.FiiDiiIcon, routeName: AppRoute.FIIDII },
  { label: ipo, SVGImage: Svgs.IpoIcon, routeName: AppRoute.IPO },
  { label: charts, SVGImage: Svgs.ChartIcon, routeName: AppRoute.CHART_PATTERN },
];

/** The ways to the pages with examples of research. */
export function MarketInsights() {
  const { theme, styles } = useTheme(marketInsightsStyles);
  const { black, white } = Colors[theme].common;
  return (
    <View style={styles.panel}>
      <CustomText role="heading" variant="boldL" color={white}>
        {title}
      </CustomText>
      <View style={styles.tiles}>
        {tiles.map(({ label, SVGImage, routeName }) => (
          <PressableOpacity
            key={label}
            activeOpacity={0.8}
            onPress={() => navigateWithPush(routeName)}
            style={styles.tile}
          >
            <SVGImage width={24} height={24} color={black} />
            <CustomText variant="semiBoldS" color={black}>
              {label}
            </CustomText>
          </PressableOpacity>
        ))}
      </View>
    </View>
  );
}
