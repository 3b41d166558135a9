import type { StyleProp, ViewStyle } from 'react-native';
import { CustomText } from '#/components/CustomText/CustomText';
import { PressableOpacity } from '#/components/PressableOpacity/PressableOpacity';
import { Colors, useTheme } from '#/shell/theme';
import { chipStyles } from './CustomRadioButtonGroup.styles';

export interface ChipProps {
  label: string;
  isChecked?: boolean;
  disabled?: boolean;
  onChange?: () => void;
  role?: 'button' | 'radio';
  style?: StyleProp<ViewStyle>;
}

/** A pill that can be chosen. It doesn't choose itself: its owner does. */
export function Chip({
  label,
  isChecked = false,
  disabled = false,
  onChange,
  role = 'button',
  style,
}: ChipProps) {
  const { theme, styles } = useTheme(chipStyles);
  const { textWhite, textDisabled, textBrand } = Colors[theme].text;
  const state = role === 'radio' ? { 'aria-checked': isChecked } : { 'aria-selected': isChecked };
  return (
    <PressableOpacity
      role={role}
      {...state}
      disabled={disabled}
      activeOpacity={0.9}
      onPress={() => onChange?.()}
      style={[styles.chip, isChecked && styles.checked, disabled && styles.disabled, style]}
    >
      <CustomText variant="semiBoldL" color={isChecked ? textWhite : disabled ? textDisabled : textBrand}>
        {label}
      </CustomText>
    </PressableOpacity>
  );
}
