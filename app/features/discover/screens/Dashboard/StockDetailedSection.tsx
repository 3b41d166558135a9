import type { ReactNode } from 'react';
import { View } from 'react-native';
import { CustomText } from '#/components/CustomText/CustomText';
import { PressableOpacity } from '#/components/PressableOpacity/PressableOpacity';
import { StringConst } from '#/localization/texts';
import { Colors, useTheme } from '#/shell/theme';
import { dashboardStyles } from './Dashboard.styles';

const { gainers, losers } = StringConst.DashboardV2;

interface StockDetailedSectionProps {
  label: string;
  /** Offers to choose between what has gained and what has lost. */
  sides?: { isGainers: boolean; onSelect: (isGainers: boolean) => unknown };
  children: ReactNode;
}

const room = { top: 6, bottom: 6 };

/** A block of the first tab under its title. */
export function StockDetailedSection({ label, sides, children }: StockDetailedSectionProps) {
  const { theme, styles } = useTheme(dashboardStyles);
  const { textWhite, textSecondary } = Colors[theme].text;
  const side = (name: string, isGainers: boolean) => {
    const isChosen = sides?.isGainers === isGainers;
    return (
      <PressableOpacity
        role="radio"
        aria-checked={isChosen}
        hitSlop={room}
        onPress={() => sides?.onSelect(isGainers)}
        style={[styles.side, isChosen && (isGainers ? styles.gainers : styles.losers)]}
      >
        <CustomText variant="semiBoldM" color={isChosen ? textWhite : textSecondary}>
          {name}
        </CustomText>
      </PressableOpacity>
    );
  };
  return (
    <View style={styles.section}>
      <View style={styles.heading}>
        <CustomText role="heading" variant="h6">
          {label}
        </CustomText>
        {sides && (
          <View role="radiogroup" style={styles.sides}>
            {side(gainers, true)}
            {side(losers, false)}
          </View>
        )}
      </View>
      {children}
    </View>
  );
}
