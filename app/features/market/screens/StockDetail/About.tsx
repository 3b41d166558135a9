import { View } from 'react-native';
import { CustomText } from '#/components/CustomText/CustomText';
import { SymbolSelector } from '#/features/market/state/symbolSlice';
import { useAppSelector } from '#/services/store';
import { useTheme } from '#/shell/theme';
import { figureStyles } from './StockDetail.styles';

/** What the company does. */
export function About() {
  const { styles } = useTheme(figureStyles);
  const profile = useAppSelector(SymbolSelector.getInsightQuoteProfileSymbol);
  if (!profile?.longDescription) return null;
  return (
    <View style={styles.section}>
      <CustomText style={styles.about}>{profile.longDescription}</CustomText>
    </View>
  );
}
