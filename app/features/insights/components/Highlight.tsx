import { ScrollView, View } from 'react-native';
import { CustomText } from '#/components/CustomText/CustomText';
import { useTheme } from '#/shell/theme';
import { insightStyles } from './insightStyles';

const indices = [
  ['DOW', '+3.57%'],
  ['S&P 500', '-1.57%'],
  ['NASDAQ', '+2.57%'],
  ['BMW', '-5.57%'],
] as const;

/** A strip of examples that scrolls sideways. */
export function Highlight() {
  const { styles } = useTheme(insightStyles);
  return (
    <ScrollView horizontal showsHorizontalScrollIndicator={false} contentContainerStyle={styles.tiles}>
      {indices.map(([label, value]) => (
        <View key={label} style={styles.tile}>
          <CustomText variant="boldL">{label}</CustomText>
          <CustomText variant="boldL" style={styles.brand}>
            {value}
          </CustomText>
        </View>
      ))}
    </ScrollView>
  );
}
