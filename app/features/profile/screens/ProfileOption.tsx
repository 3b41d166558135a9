import { StyleSheet, View } from 'react-native';
import { CustomText } from '#/components/CustomText/CustomText';
import { PressableOpacity } from '#/components/PressableOpacity/PressableOpacity';
import type { MenuRow } from '#/features/profile/state/menus';
import { Svgs } from '#/shell/icons';
import { navigateWithParam } from '#/shell/navigation';
import { Colors, scale, type ThemeMode, useTheme } from '#/shell/theme';

interface ProfileOptionProps extends MenuRow {
  /** What the row does instead of opening its screen. */
  onPress?: () => void;
  /** Stands behind the title. */
  value?: string;
}

/** A row of the account's menus. */
export function ProfileOption({
  buttonTitle,
  icon: Icon,
  routeName,
  isHideArrow = false,
  onPress = () => navigateWithParam(routeName),
  value,
}: ProfileOptionProps) {
  const { theme, styles } = useTheme(profileOptionStyles);
  const { textBrand, textPrimary } = Colors[theme].text;
  return (
    <PressableOpacity aria-label={buttonTitle} onPress={onPress} style={styles.row}>
      <View style={styles.icon}>
        <Icon width={scale(30)} height={scale(30)} color={textBrand} />
      </View>
      <CustomText variant="h5" style={styles.title}>
        {buttonTitle}
      </CustomText>
      {!!value && <CustomText variant="semiBoldXL">{value}</CustomText>}
      {!isHideArrow && <Svgs.ArrowRightIcon width={scale(14)} height={scale(15)} color={textPrimary} />}
    </PressableOpacity>
  );
}

const profileOptionStyles = (theme: ThemeMode) =>
  StyleSheet.create({
    row: { flexDirection: 'row', alignItems: 'center', gap: scale(16), marginBottom: scale(24) },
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
