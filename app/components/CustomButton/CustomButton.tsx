import type { ReactNode } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { CustomIndicator } from '#/components/CustomIndicator/CustomIndicator';
import { CustomText } from '#/components/CustomText/CustomText';
import { PressableOpacity } from '#/components/PressableOpacity/PressableOpacity';
import { usePress } from '#/shell/hooks/usePress';
import type { SvgIcon } from '#/shell/icons';
import { scale, useTheme } from '#/shell/theme';
import { buttonStyles } from './CustomButton.styles';

export const ButtonVariant = Object.freeze({
  primary: 'primary',
  outline: 'outline',
  secondary: 'secondary',
} as const);
export type ButtonVariant = keyof typeof ButtonVariant;

interface CustomButtonProps {
  variant?: ButtonVariant;
  disabled?: boolean;
  /** Shows a spinner in place of the content; the button still takes presses unless it is disabled too. */
  isLoading?: boolean;
  /** The label. */
  children?: ReactNode;
  leftIcon?: { icon: SvgIcon };
  rightIcon?: { icon: SvgIcon };
  /** While the promise that it returns runs, the button shows its spinner and takes no further press. */
  onPress?: () => unknown;
  style?: StyleProp<ViewStyle>;
  /** What a screen reader says in place of the label. */
  'aria-label'?: string;
}

const shrinking = { flexShrink: 1 };
/** Room for the finger above and below a button that its owner has made low. */
const room = { top: 6, bottom: 6 };

export function CustomButton({
  variant = ButtonVariant.primary,
  disabled = false,
  isLoading = false,
  children,
  leftIcon,
  rightIcon,
  onPress,
  style,
  'aria-label': label = typeof children === 'string' ? children : undefined,
}: CustomButtonProps) {
  const { styles } = useTheme(buttonStyles);
  const color = styles.label[variant];
  const icon = { width: scale(20), height: scale(20), color: styles.icon };
  // The press event is nobody's business: a handler with optional arguments would take it for one of them.
  const { isBusy, press } = usePress(() => onPress?.());
  const isWaiting = isLoading || isBusy;
  return (
    <PressableOpacity
      aria-label={label}
      aria-busy={isWaiting}
      disabled={disabled}
      hitSlop={room}
      onPress={press}
      style={[styles.container({ variant, disabled }), style]}
    >
      {isWaiting ? (
        <CustomIndicator color={color} />
      ) : (
        <>
          {leftIcon && <leftIcon.icon {...icon} />}
          <CustomText variant="boldL" color={color} textAlign="center" numberOfLines={2} style={shrinking}>
            {children}
          </CustomText>
          {rightIcon && <rightIcon.icon {...icon} />}
        </>
      )}
    </PressableOpacity>
  );
}
