import type { ReactNode } from 'react';
import { View } from 'react-native';
import { CustomText } from '#/components/CustomText/CustomText';
import { PressableOpacity } from '#/components/PressableOpacity/PressableOpacity';
import { StringConst } from '#/localization/texts';
import { Colors, useTheme } from '#/shell/theme';
import { stockTabHeaderStyles } from './DashboardV2.styles';

const { gainers, losers } = StringConst.DashboardV2;

interface StockSectionHeaderProps {
  label: string;
  /** Offers to choose between what has gained and what has lost. */
  showGainers?: boolean;
  isGainers?: boolean;
  onSelect?: (isGainers: boolean) => void;
  children?: ReactNode;
}

/** A box with its title, around a list. */
export function StockSectionHeader({
  label,
  showGainers = false,
  isGainers = false,
  onSelect,
  children,
}: StockSectionHeaderProps) {
  const { theme, styles } = useTheme(stockTabHeaderStyles);
  const { textBrand, textSecondary } = Colors[theme].text;
  const side = (name: string, isGainersSide: boolean) => {
    const isChosen = isGainers === isGainersSide;
    return (
      <PressableOpacity
        role="radio"
        aria-checked={isChosen}
        onPress={() => onSelect?.(isGainersSide)}
        style={[styles.side, isChosen && styles.chosen]}
      >
        <CustomText variant="semiBoldM" color={isChosen ? textBrand : textSecondary}>
          {name}
        </CustomText>
      </PressableOpacity>
    );
  };
  return (
    <View style={styles.box}>
      <View style={styles.title}>
        <CustomText role="heading" variant="h6">
          {label}
        </CustomText>
        {showGainers && (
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
