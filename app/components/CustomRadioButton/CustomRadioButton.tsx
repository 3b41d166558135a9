import { type ColorValue, type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { CustomText, type CustomTextProps } from '#/components/CustomText/CustomText';
import { PressableOpacity } from '#/components/PressableOpacity/PressableOpacity';
import { Svgs } from '#/shell/icons';
import { Colors, scale, useTheme } from '#/shell/theme';

/** The side of the icon. */
export const PlacementEnum = Object.freeze({ left: 'left', right: 'right' } as const);

/** A box without a text is still called something. */
type Name = { label: string; 'aria-label'?: undefined } | { label?: undefined; 'aria-label': string };

type CustomRadioButtonProps = Name & {
  isChecked?: boolean;
  isCheckBox?: boolean;
  /** A tick while on, nothing while off. */
  isCircleCheckBox?: boolean;
  /** Receives the opposite of `isChecked`, from a radio button too: whoever wants one to stay on ignores it. */
  onChange?: (isChecked: boolean) => void;
  size?: number;
  disabled?: boolean;
  customTextColor?: ColorValue;
  textProps?: CustomTextProps;
  containerStyle?: StyleProp<ViewStyle>;
  placement?: keyof typeof PlacementEnum;
};

/** A radio button, a check box or a tick, with its label. */
export function CustomRadioButton({
  isChecked = false,
  isCheckBox = false,
  isCircleCheckBox = false,
  onChange,
  label,
  'aria-label': name = label,
  size = scale(18),
  disabled = false,
  customTextColor,
  textProps,
  containerStyle,
  placement = PlacementEnum.left,
}: CustomRadioButtonProps) {
  const { theme } = useTheme();
  const { button, background } = Colors[theme];
  const Icon = iconOf(isCheckBox, isCircleCheckBox, isChecked);
  const isRight = placement === PlacementEnum.right;
  return (
    <PressableOpacity
      role={isCheckBox || isCircleCheckBox ? 'checkbox' : 'radio'}
      aria-checked={isChecked}
      aria-label={name}
      disabled={disabled}
      activeOpacity={onChange && !isChecked ? 0.5 : 1}
      onPress={() => onChange?.(!isChecked)}
      style={[styles.row, isRight && styles.iconLast, !label && styles.bare, containerStyle]}
    >
      {Icon && (
        <Icon width={size} height={size} color={disabled ? background.toggleBorder : button.bgPrimary} />
      )}
      {!!label && (
        <CustomText
          color={disabled ? background.toggleBorder : customTextColor}
          {...textProps}
          style={[styles.label, textProps?.style]}
        >
          {label}
        </CustomText>
      )}
    </PressableOpacity>
  );
}

function iconOf(isCheckBox: boolean, isCircleCheckBox: boolean, isChecked: boolean) {
  if (isCheckBox) return isChecked ? Svgs.CheckboxCheckedIcon : Svgs.CheckboxNormalIcon;
  if (isCircleCheckBox) return isChecked ? Svgs.TickCircleIcon : undefined;
  return isChecked ? Svgs.RadioSelectedIcon : Svgs.RadioUnselectedIcon;
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: scale(4), minHeight: 44 },
  label: { flexShrink: 1 },
  // Room for the finger, without a change of looks.
  bare: { margin: -14, padding: 14 },
  iconLast: { flexDirection: 'row-reverse', justifyContent: 'flex-end' },
});
