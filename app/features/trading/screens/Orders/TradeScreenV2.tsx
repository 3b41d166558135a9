import { useState } from 'react';
import { View } from 'react-native';
import { CustomRadioButtonGroup } from '#/components/CustomRadioButtonGroup/CustomRadioButtonGroup';
import { Header } from '#/features/discover/components/Header/Header';
import { TRADES_SECTION } from '#/features/trading/state/orderTerms';
import { isUnsettled } from '#/services/unsettled';
import { useRouteParams } from '#/shell/navigation';
import { TabRoute } from '#/shell/routes';
import { useTheme } from '#/shell/theme';
import { SingleTradeList } from './SingleTradeList';
import { tradeListStyles } from './TradeScreen.styles';

/** The tab of the orders: those that are open, those that were filled today, or both. */
export function TradeScreenV2() {
  const { styles } = useTheme(tradeListStyles);
  const { section: first } = useRouteParams(TabRoute.TRADE);
  const [section, setSection] = useState(() => first ?? (isUnsettled('order') ? '2' : '0'));
  return (
    <View style={styles.screen}>
      <Header />
      <CustomRadioButtonGroup
        horizontal
        options={TRADES_SECTION}
        value={section}
        onChange={setSection}
        containerStyle={styles.chips}
      />
      <SingleTradeList index={section} />
    </View>
  );
}
