import type { ReactNode } from 'react';
import { View } from 'react-native';
import { CustomText } from '#/components/CustomText/CustomText';
import { SideChoice } from '#/features/discover/components/SideChoice';
import { Colors, useTheme } from '#/shell/theme';
import { stockTabHeaderStyles } from './DashboardV2.styles';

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
  const { bgSecondary } = Colors[theme].button;
  const chosen = { text: Colors[theme].text.textBrand, gainers: bgSecondary, losers: bgSecondary };
  return (
    <View style={styles.box}>
      <View style={styles.title}>
        <CustomText role="heading" variant="h6">
          {label}
        </CustomText>
        {showGainers && <SideChoice isGainers={isGainers} onSelect={onSelect} chosen={chosen} />}
      </View>
      {children}
    </View>
  );
}
