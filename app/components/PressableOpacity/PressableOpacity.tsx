import { Pressable, type PressableProps, type StyleProp, type ViewStyle } from 'react-native';
import { type PressHandler, usePress } from '#/shell/hooks/usePress';

export interface PressableOpacityProps extends Omit<PressableProps, 'style' | 'onPress'> {
  /** While the promise that it returns runs, no further press counts. */
  onPress?: PressHandler | null;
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
  onPress,
  ...props
}: PressableOpacityProps) {
  const { isBusy, press } = usePress(onPress);
  return (
    <Pressable
      role="button"
      aria-busy={isBusy}
      {...props}
      onPress={press}
      style={({ pressed }) => [
        style,
        (pressed || isBusy) && activeOpacity < 1 && { opacity: activeOpacity },
        props.disabled && disabledOpacity < 1 && { opacity: disabledOpacity },
      ]}
    />
  );
}
