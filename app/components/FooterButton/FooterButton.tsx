import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { CustomButton } from '#/components/CustomButton/CustomButton';
import { Colors, scale, useTheme } from '#/shell/theme';

interface FooterButtonProps {
  label: string;
  disabled?: boolean;
  onPress?: () => void;
}

/** A bar at the foot of a screen with one button in it. */
export function FooterButton({ label, disabled, onPress }: FooterButtonProps) {
  const { theme } = useTheme();
  const { bottom } = useSafeAreaInsets();
  return (
    <View
      style={[
        styles.bar,
        { paddingBottom: scale(16) + bottom, backgroundColor: Colors[theme].background.bgPrimary },
      ]}
    >
      <CustomButton disabled={disabled} onPress={onPress}>
        {label}
      </CustomButton>
    </View>
  );
}

const styles = StyleSheet.create({
  bar: { alignItems: 'center', paddingTop: scale(16), paddingHorizontal: scale(16) },
});
