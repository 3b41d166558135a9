import { type ColorValue, StyleSheet, View } from 'react-native';
import { CustomText } from '#/components/CustomText/CustomText';
import { Colors, scale, type ThemeMode, useTheme } from '#/shell/theme';

/** What a value is, and below it the value. */
export function LabelValue({ label, value, color }: { label: string; value: string; color?: ColorValue }) {
  const { styles } = useTheme(labelValueStyles);
  return (
    <View style={styles.pair}>
      <CustomText variant="regularS" color={color} style={styles.label}>
        {label}
      </CustomText>
      <CustomText variant="semiBoldL" color={color}>
        {value}
      </CustomText>
    </View>
  );
}

const labelValueStyles = (theme: ThemeMode) =>
  StyleSheet.create({ pair: { gap: scale(4) }, label: { color: Colors[theme].text.textSecondary } });
