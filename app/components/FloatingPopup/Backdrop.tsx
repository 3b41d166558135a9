import { Pressable, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { StringConst } from '#/localization/texts';

interface BackdropProps {
  /** Without it the layer can't be closed from outside, and nothing says that it could. */
  onPress?: () => void;
  style?: StyleProp<ViewStyle>;
}

/** Fills the window behind a floating card. */
export const Backdrop = ({ onPress, style }: BackdropProps) =>
  onPress ? (
    <Pressable
      role="button"
      aria-label={StringConst.Label.close}
      onPress={onPress}
      style={[styles.backdrop, style]}
    />
  ) : (
    <View style={[styles.backdrop, style]} />
  );

const styles = StyleSheet.create({
  backdrop: { ...StyleSheet.absoluteFill, outlineStyle: 'solid', outlineWidth: 0 },
});
