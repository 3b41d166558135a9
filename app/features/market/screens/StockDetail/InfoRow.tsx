import { View } from 'react-native';
import { CustomText } from '#/components/CustomText/CustomText';
import { Divider } from '#/components/Divider/Divider';
import { Colors, useTheme } from '#/shell/theme';
import { figureStyles } from './StockDetail.styles';

/** Figures with their names, a line between them. */
export const InfoRows = ({ rows }: { rows: readonly (readonly [label: string, value: string])[] }) => (
  <View>
    {rows.map(([label, value], index) => (
      <View key={label}>
        {index > 0 && <Divider />}
        <InfoRow label={label} value={value} />
      </View>
    ))}
  </View>
);

function InfoRow({ label, value }: { label: string; value: string }) {
  const { theme, styles } = useTheme(figureStyles);
  return (
    <View style={styles.row}>
      <CustomText variant="mediumL" color={Colors[theme].text.textSecondary}>
        {label}
      </CustomText>
      <CustomText variant="semiBoldL" style={styles.value}>
        {value}
      </CustomText>
    </View>
  );
}
