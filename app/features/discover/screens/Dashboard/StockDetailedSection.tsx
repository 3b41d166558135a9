import type { ReactNode } from 'react';
import { View } from 'react-native';
import { CustomText } from '#/components/CustomText/CustomText';
import { SideChoice } from '#/features/discover/components/SideChoice';
import { Colors, useTheme } from '#/shell/theme';
import { dashboardStyles } from './Dashboard.styles';

interface StockDetailedSectionProps {
  label: string;
  /** Offers to choose between what has gained and what has lost. */
  sides?: { isGainers: boolean; onSelect: (isGainers: boolean) => unknown };
  children: ReactNode;
}

/** A block of the first tab under its title. */
export function StockDetailedSection({ label, sides, children }: StockDetailedSectionProps) {
  const { theme, styles } = useTheme(dashboardStyles);
  const { common, inputField, text } = Colors[theme];
  return (
    <View style={styles.section}>
      <View style={styles.heading}>
        <CustomText role="heading" variant="h6">
          {label}
        </CustomText>
        {sides && (
          <SideChoice
            {...sides}
            chosen={{ text: text.textWhite, gainers: common.disabledButton, losers: common.error }}
            backgroundColor={inputField.bgPrimary}
          />
        )}
      </View>
      {children}
    </View>
  );
}
