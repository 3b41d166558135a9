import { RefreshControl, ScrollView, View } from 'react-native';
import { CustomPopup } from '#/components/CustomPopup/CustomPopup';
import { CustomRadioButtonGroup } from '#/components/CustomRadioButtonGroup/CustomRadioButtonGroup';
import { DiscoverHeader } from '#/features/discover/components/DiscoverHeader/DiscoverHeader';
import { ExitPopup } from '#/features/discover/components/ExitPopup';
import { DashboardSectionId, STOCKS_SECTION } from '#/features/discover/state/sections';
import { UpdatePopup } from '#/features/launch/components/UpdatePopup';
import { StringConst } from '#/localization/texts';
import { Colors, useTheme } from '#/shell/theme';
import { dashboardStyles } from './Dashboard.styles';
import { MarketBar } from './MarketBar';
import { MarketStatus } from './MarketStatus';
import { NewsSection } from './NewsSection';
import { ScreenersSection, SectorialBreakdownSection } from './TileSections';
import { TopETFSection } from './TopETFSection';
import { TopStockSection } from './TopStockSection';
import { useDashboard } from './useDashboard';

const sections = {
  [DashboardSectionId.TOP_STOCKS]: TopStockSection,
  [DashboardSectionId.TOP_ETFS]: TopETFSection,
  [DashboardSectionId.SCREENERS]: ScreenersSection,
  [DashboardSectionId.SECTORIAL_BREAKDOWN]: SectorialBreakdownSection,
};

/** The first tab: where the market stands, what moves in it, and its news. */
export function DashboardV3Screen() {
  const { theme, styles } = useTheme(dashboardStyles);
  const tab = useDashboard();
  const Section = sections[tab.section as keyof typeof sections];
  return (
    <View style={styles.screen}>
      <DiscoverHeader />
      <ScrollView
        showsVerticalScrollIndicator={false}
        refreshControl={
          <RefreshControl
            // The sections show that they load.
            refreshing={false}
            onRefresh={tab.onRefresh}
            tintColor={Colors[theme].button.bgPrimary}
          />
        }
        contentContainerStyle={styles.page}
      >
        <MarketBar
          isPrePostAllowed={tab.isPrePostAllowed}
          isOpen={tab.isStatusOpen}
          onPress={() => tab.setStatusOpen(true)}
        />
        <CustomRadioButtonGroup
          horizontal
          options={STOCKS_SECTION}
          value={tab.section}
          onChange={tab.setSection}
          containerStyle={styles.chips}
        />
        <Section />
        <NewsSection />
      </ScrollView>
      <CustomPopup
        visible={tab.isStatusOpen}
        aria-label={StringConst.Common.marketStatus}
        onClose={() => tab.setStatusOpen(false)}
        snapPoints={STATUS_HEIGHT}
        showTitleDivider={false}
        message={<MarketStatus isPrePostAllowed={tab.isPrePostAllowed} />}
      />
      <UpdatePopup
        visible={tab.showForceUpdate}
        message={tab.forceUpdateMessage}
        onUpdate={tab.onForceUpdate}
      />
      <ExitPopup disableBackPress />
    </View>
  );
}

const STATUS_HEIGHT = ['65%'];
