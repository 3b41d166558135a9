import { View } from 'react-native';
import { CustomText } from '#/components/CustomText/CustomText';
import { UNKNOWN } from '#/shell/money';
import { useTheme } from '#/shell/theme';
import { OfProfile } from './OfProfile';
import { figureStyles } from './StockDetail.styles';

/** What the company does. */
export function About({ symbol }: { symbol: string }) {
  const { styles } = useTheme(figureStyles);
  return (
    <View style={styles.section}>
      <OfProfile symbol={symbol}>
        {({ longDescription }) => <CustomText style={styles.about}>{longDescription || UNKNOWN}</CustomText>}
      </OfProfile>
    </View>
  );
}
