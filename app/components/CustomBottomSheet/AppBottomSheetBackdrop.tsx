import type { BottomSheetBackdropProps } from '@gorhom/bottom-sheet';
import type { StyleProp, ViewStyle } from 'react-native';
import Animated, { Extrapolation, interpolate, useAnimatedStyle } from 'react-native-reanimated';
import { PressableOpacity } from '#/components/PressableOpacity/PressableOpacity';
import { StringConst } from '#/localization/texts';
import { useTheme } from '#/shell/theme';
import { bottomSheetStyles } from './CustomBottomSheet.styles';

interface Props extends Pick<BottomSheetBackdropProps, 'animatedIndex' | 'style'> {
  wrapperStyle?: StyleProp<ViewStyle>;
  /** Without it a tap does nothing. */
  onDismiss?: () => void;
}

/** Dims the screen behind a sheet as far as the sheet has risen, and keeps taps from it. */
export function AppBottomSheetBackdrop({ animatedIndex, style, wrapperStyle, onDismiss }: Props) {
  const { styles } = useTheme(bottomSheetStyles);
  const risen = useAnimatedStyle(() => ({
    opacity: interpolate(animatedIndex.get(), [-1, 0], [0, 1], Extrapolation.CLAMP),
  }));
  return (
    <PressableOpacity
      accessible={!!onDismiss}
      focusable={!!onDismiss}
      role={onDismiss && 'button'}
      aria-label={onDismiss && StringConst.Label.close}
      activeOpacity={onDismiss ? 0.9 : 1}
      onPress={onDismiss}
      style={[style, wrapperStyle]}
    >
      <Animated.View style={[styles.dim, risen]} />
    </PressableOpacity>
  );
}
