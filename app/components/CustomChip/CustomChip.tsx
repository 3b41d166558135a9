import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { CustomText } from '#/components/CustomText/CustomText';
import { PressableOpacity } from '#/components/PressableOpacity/PressableOpacity';
import { Colors, scale, type ThemeMode, useTheme } from '#/shell/theme';

export interface CustomChipProps {
  label: string;
  isChecked?: boolean;
  disabled?: boolean;
  onChange?: () => void;
  role?: 'button' | 'radio';
  style?: StyleProp<ViewStyle>;
}

/** A finger is as big on a small phone. Beside a pill there mostly stands another. */
const room = { top: 8, bottom: 8, left: scale(4), right: scale(4) };

/** A pill that can be chosen. It doesn't choose itself: its owner does. */
export function CustomChip({
  label,
  isChecked = false,
  disabled = false,
  onChange,
  role = 'button',
  style,
}: CustomChipProps) {
  const { theme, styles } = useTheme(chipStyles);
  const { textWhite, textDisabled, textBrand } = Colors[theme].text;
  const state = role === 'radio' ? { 'aria-checked': isChecked } : { 'aria-selected': isChecked };
  return (
    <PressableOpacity
      role={role}
      {...state}
      disabled={disabled}
      activeOpacity={0.9}
      hitSlop={room}
      onPress={() => onChange?.()}
      style={[styles.chip, isChecked && styles.checked, disabled && styles.disabled, style]}
    >
      <CustomText variant="semiBoldL" color={isChecked ? textWhite : disabled ? textDisabled : textBrand}>
        {label}
      </CustomText>
    </PressableOpacity>
  );
}

const chipStyles = (theme: ThemeMode) => {
  const { background, button, common } = Colors[theme];
  return StyleSheet.create({
    chip: {
      alignItems: 'center',
      justifyContent: 'center',
      minWidth: scale(50),
      height: scale(38),
      paddingHorizontal: scale(11),
      borderWidth: 1.5,
      borderRadius: scale(19),
      borderColor: background.bgBrand,
    },
    checked: { backgroundColor: background.bgBrand },
    disabled: { borderColor: button.bgDisabled, backgroundColor: common.transparent },
  });
};
