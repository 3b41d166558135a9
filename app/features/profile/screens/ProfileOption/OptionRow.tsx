import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { CustomIndicator } from '#/components/CustomIndicator/CustomIndicator';
import { CustomText } from '#/components/CustomText/CustomText';
import { PressableOpacity } from '#/components/PressableOpacity/PressableOpacity';
import { type MenuRow, openMenuRow } from '#/features/profile/state/menus';
import { Svgs } from '#/shell/icons';
import { Colors, scale, type ThemeMode, useTheme } from '#/shell/theme';

interface OptionRowProps extends MenuRow {
  /** What the row does instead of opening its screen. */
  onPress?: () => unknown;
  /** Stands behind the title. */
  value?: string;
  /** What the row does is under way. */
  isBusy?: boolean;
  /** Stands at the end of the row. */
  children?: ReactNode;
}

/** How a row of the account's menus looks. */
export function OptionRow({
  buttonTitle,
  icon: Icon,
  routeName,
  isHideArrow = false,
  onPress = () => openMenuRow(routeName),
  value,
  isBusy = false,
  children,
}: OptionRowProps) {
  const { theme, styles } = useTheme(optionRowStyles);
  const { textBrand, textPrimary } = Colors[theme].text;
  return (
    <View style={styles.row}>
      <PressableOpacity
        aria-label={[buttonTitle, value].filter(Boolean).join(', ')}
        disabled={isBusy}
        disabledOpacity={0.5}
        onPress={onPress}
        style={styles.pressed}
      >
        <View style={styles.icon}>
          {isBusy ? <CustomIndicator /> : <Icon width={scale(30)} height={scale(30)} color={textBrand} />}
        </View>
        <CustomText variant="h5" style={styles.title}>
          {buttonTitle}
        </CustomText>
        {!!value && <CustomText variant="semiBoldXL">{value}</CustomText>}
        {!isHideArrow && <Svgs.ArrowRightIcon width={scale(14)} height={scale(15)} color={textPrimary} />}
      </PressableOpacity>
      {children}
    </View>
  );
}

const optionRowStyles = (theme: ThemeMode) =>
  StyleSheet.create({
    row: { flexDirection: 'row', alignItems: 'center', gap: scale(16) },
    pressed: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: scale(16) },
    icon: {
      alignItems: 'center',
      justifyContent: 'center',
      width: scale(60),
      height: scale(56),
      borderRadius: scale(16),
      backgroundColor: Colors[theme].background.bgMoreOption,
    },
    title: { flex: 1 },
  });
