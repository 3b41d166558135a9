import { useState } from 'react';
import { View } from 'react-native';
import { CustomText } from '#/components/CustomText/CustomText';
import { PressableOpacity } from '#/components/PressableOpacity/PressableOpacity';
import { fetchScreen, selectCurrentIndustry } from '#/features/discover/state/discoverLoads';
import { getDefaultPresets } from '#/features/discover/state/screenerPresets';
import { getSectorialScreeners } from '#/features/discover/state/sectors';
import { StringConst } from '#/localization/texts';
import type { SvgIcon } from '#/shell/icons';
import { navigateWithPush } from '#/shell/navigation';
import { AppRoute } from '#/shell/routes';
import { Colors, scale, useTheme } from '#/shell/theme';
import { dashboardStyles } from './Dashboard.styles';
import { StockDetailedSection } from './StockDetailedSection';

const { sectorialBreakdown, stockScreeners } = StringConst.DashboardV3;

interface TileProps {
  name: string;
  icon: SvgIcon;
  onPress: () => void;
}

function Tile({ name, icon: Icon, onPress }: TileProps) {
  const { theme, styles } = useTheme(dashboardStyles);
  return (
    <PressableOpacity onPress={onPress} style={styles.tile}>
      <Icon width={scale(60)} height={scale(60)} color={Colors[theme].text.textBrand} />
      <CustomText variant="boldS" textAlign="center">
        {name}
      </CustomText>
    </PressableOpacity>
  );
}

/** The screens that everybody is offered. */
export function ScreenersSection() {
  const { styles } = useTheme(dashboardStyles);
  const [presets] = useState(getDefaultPresets);
  return (
    <StockDetailedSection label={stockScreeners}>
      <View style={styles.tiles}>
        {presets.map((preset) => (
          <Tile
            key={preset.id}
            name={preset.preset_name}
            icon={preset.icon}
            onPress={() => {
              fetchScreen(preset);
              navigateWithPush(AppRoute.STOCK_SCREENER);
            }}
          />
        ))}
      </View>
    </StockDetailedSection>
  );
}

export function SectorialBreakdownSection() {
  const { styles } = useTheme(dashboardStyles);
  return (
    <StockDetailedSection label={sectorialBreakdown}>
      <View style={styles.tiles}>
        {getSectorialScreeners().map(({ id, name, icon }) => (
          <Tile
            key={id}
            name={name}
            icon={icon}
            onPress={() => {
              selectCurrentIndustry(id);
              navigateWithPush(AppRoute.SECTOR_BREAKDOWN);
            }}
          />
        ))}
      </View>
    </StockDetailedSection>
  );
}
