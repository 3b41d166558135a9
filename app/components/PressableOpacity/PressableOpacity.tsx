import { Pressable, type PressableProps, type StyleProp, type ViewStyle } from 'react-native';

export interface PressableOpacityProps extends Omit<PressableProps, 'style'> {
  /** Opacity while a finger is on it. */
  activeOpacity?: number;
  disabledOpacity?: number;
  style?: StyleProp<ViewStyle>;
}

/** Makes its content touchable: a button, unless another role is given. */
export function PressableOpacity({
  activeOpacity = 0.7,
  disabledOpacity = 1,
  style,
  ...props
}: PressableOpacityProps) {
  return (
    <Pressable
      role="button"
      {...props}
      style={({ pressed }) => [
        style,
        pressed && activeOpacity < 1 && { opacity: activeOpacity },
        props.disabled && disabledOpacity < 1 && { opacity: disabledOpacity },
      ]}
    />
  );
}
