import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { CustomButton } from '#/components/CustomButton/CustomButton';
import { CustomText } from '#/components/CustomText/CustomText';
import { COMMON_ERROR, StringConst } from '#/localization/texts';
import { scale } from '#/shell/theme';

interface FailedViewProps {
  /** Loads it anew. While the promise that it returns runs, the button shows its spinner. */
  onRetry: () => unknown;
  style?: StyleProp<ViewStyle>;
}

/** Stands in the place of whatever could not be loaded, and lets the person try again. */
export function FailedView({ onRetry, style }: FailedViewProps) {
  return (
    <View style={[styles.container, style]}>
      <CustomText variant="mediumL" textAlign="center" aria-live="polite">
        {COMMON_ERROR}
      </CustomText>
      <CustomButton variant="secondary" onPress={onRetry} style={styles.button}>
        {StringConst.Common.retry}
      </CustomButton>
    </View>
  );
}

const styles = StyleSheet.create({
  container: {
    alignItems: 'center',
    gap: scale(16),
    paddingVertical: scale(24),
    paddingHorizontal: scale(20),
  },
  button: { height: scale(44), minWidth: scale(140) },
});
