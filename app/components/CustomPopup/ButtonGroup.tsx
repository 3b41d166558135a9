import { View } from 'react-native';
import { ButtonVariant, CustomButton } from '#/components/CustomButton/CustomButton';
import { useTheme } from '#/shell/theme';
import { popupStyles } from './CustomPopup.styles';

export interface ButtonGroupProps {
  onClose?: () => void;
  negativeLabel?: string;
  positiveLabel?: string;
  /** Both handlers fall back to `onClose`. */
  onNegativePress?: () => unknown;
  onPositivePress?: () => unknown;
  /** The positive button is busy. */
  isLoading?: boolean;
  disabled?: boolean;
  /** The negative button stays enabled whatever `disabled` says. */
  onNegativeDisable?: boolean;
}

export function ButtonGroup({
  onClose,
  negativeLabel,
  positiveLabel,
  onNegativePress = onClose,
  onPositivePress = onClose,
  isLoading,
  disabled,
  onNegativeDisable,
}: ButtonGroupProps) {
  const { styles } = useTheme(popupStyles);
  if (!negativeLabel && !positiveLabel) return null;
  return (
    <View style={styles.buttons}>
      {!!negativeLabel && (
        <CustomButton
          variant={ButtonVariant.secondary}
          disabled={disabled && !onNegativeDisable}
          onPress={onNegativePress}
          style={styles.button}
        >
          {negativeLabel}
        </CustomButton>
      )}
      {!!positiveLabel && (
        <CustomButton
          disabled={disabled}
          isLoading={isLoading}
          onPress={onPositivePress}
          style={styles.button}
        >
          {positiveLabel}
        </CustomButton>
      )}
    </View>
  );
}
