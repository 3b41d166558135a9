import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { commonInputStyles } from '#/components/CustomInput/CustomInput.styles';
import { CustomText } from '#/components/CustomText/CustomText';
import { DatePickerDialog } from '#/components/DatePickerDialog/DatePickerDialog';
import { PressableOpacity } from '#/components/PressableOpacity/PressableOpacity';
import { StringConst } from '#/localization/texts';
import { Svgs } from '#/shell/icons';
import { Colors, scale, type TextVariant, useTheme } from '#/shell/theme';
import { datePickerStyles as styles } from './CustomDatePicker.styles';
import { DatePickerMode, useCustomDatePicker } from './useCustomDatePicker';

export { DatePickerMode };

interface CustomDatePickerProps {
  placeholder: string;
  isRequired?: boolean;
  /** A date written in `displayFormat`. The field shows it, whatever was picked: its owner may refuse a day. */
  value?: string;
  displayFormat?: string;
  mode?: keyof typeof DatePickerMode;
  /** The present unless given: then no past day is offered. */
  minDate?: Date;
  maxDate?: Date;
  /** Where an empty field opens: near most birthdays, if not given. */
  opensOn?: Date;
  onChange?: (text: string) => void;
  error?: string;
  disabled?: boolean;
  iconPosition?: 'left' | 'right';
  showClear?: boolean;
  onClear?: () => void;
  dateTextVariant?: TextVariant;
  highlighted?: boolean;
  /** Its `flex` and `width` place the whole field, the rest lies over the box. */
  containerStyle?: StyleProp<ViewStyle>;
}

export function CustomDatePicker({
  placeholder,
  isRequired = true,
  value = '',
  displayFormat,
  mode = DatePickerMode.date,
  minDate,
  maxDate,
  opensOn,
  onChange,
  error,
  disabled = false,
  iconPosition = 'left',
  showClear = false,
  onClear,
  dateTextVariant = 'regularL',
  highlighted = false,
  containerStyle,
}: CustomDatePickerProps) {
  const { theme, styles: field } = useTheme(commonInputStyles);
  const { inputField } = Colors[theme];
  const picker = useCustomDatePicker({ mode, value, onChange, displayFormat, opensOn });
  const { isFilled, isDatePickerVisible } = picker;

  const { flex, width, ...boxStyle } = StyleSheet.flatten(containerStyle) ?? {};
  const shown = value || `${placeholder} ${isRequired ? '*' : ''}`;
  const canClear = showClear && !!value;
  const restingColor = isFilled ? inputField.iconActive : inputField.iconBlur;
  const icon = (
    <Svgs.CalendarIcon
      width={scale(16)}
      height={scale(16)}
      color={isDatePickerVisible ? inputField.iconFocused : restingColor}
      style={styles.icon}
    />
  );

  return (
    <View style={{ flex, width }}>
      <View
        style={[
          field.box,
          disabled && field.disabledBox,
          !!error && field.errorBox,
          (highlighted || isDatePickerVisible) && field.activeBox,
          boxStyle,
        ]}
      >
        <PressableOpacity
          role="button"
          aria-label={value ? `${placeholder}, ${value}` : shown}
          accessibilityHint={error}
          disabled={disabled}
          hitSlop={scale(20)}
          onPress={picker.showDatePicker}
          style={styles.press}
        >
          {iconPosition === 'left' && icon}
          <CustomText
            variant={dateTextVariant}
            color={value ? inputField.text : inputField.textPlaceholder}
            numberOfLines={1}
            style={styles.text}
          >
            {shown}
          </CustomText>
          {iconPosition !== 'left' && !canClear && icon}
        </PressableOpacity>
        {canClear && (
          <PressableOpacity
            role="button"
            aria-label={StringConst.Common.clear}
            hitSlop={14}
            onPress={onClear}
          >
            <Svgs.ClearSquareIcon
              width={scale(16)}
              height={scale(16)}
              color={inputField.iconBlur}
              style={styles.icon}
            />
          </PressableOpacity>
        )}
      </View>
      {!!error && (
        <CustomText variant="regularS" aria-live="polite" style={field.error}>
          {error}
        </CustomText>
      )}
      <DatePickerDialog
        visible={isDatePickerVisible}
        title={placeholder}
        date={picker.startDate}
        minimumDate={minDate}
        maximumDate={maxDate}
        onConfirm={picker.handleConfirm}
        onCancel={picker.hideDatePicker}
      />
    </View>
  );
}
