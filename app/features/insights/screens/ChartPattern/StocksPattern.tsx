import { View } from 'react-native';
import { CustomText } from '#/components/CustomText/CustomText';
import { insightStyles } from '#/features/insights/components/insightStyles';
import { SeparatedList } from '#/features/insights/components/SeparatedList';
import { stockPatterns } from '#/features/insights/state/chartPatterns';
import { toCurrencyFormat, toDateFormat } from '#/localization/formats';
import { StringConst } from '#/localization/texts';
import { useTheme } from '#/shell/theme';

const texts = StringConst.ChartPattern;

/** Stocks whose chart shows a pattern. */
export function StocksPattern() {
  const { styles } = useTheme(insightStyles);
  return (
    <SeparatedList
      items={stockPatterns}
      keyOf={({ name }) => name}
      heading={
        <View style={styles.ends}>
          <CustomText variant="boldL">{texts.stock}</CustomText>
          <CustomText variant="boldL">{texts.pattern}</CustomText>
        </View>
      }
    >
      {({ name, patternName, ltp, publishDate }) => (
        <View style={styles.record}>
          <View style={styles.ends}>
            <CustomText variant="boldL" style={styles.fill}>
              {name}
            </CustomText>
            <CustomText>{patternName}</CustomText>
          </View>
          <View style={styles.ends}>
            <View>
              <CustomText style={styles.date}>{`${texts.ltp}: ${toCurrencyFormat(ltp)}`}</CustomText>
              <CustomText style={styles.date}>
                {`${texts.publishedDate}: ${toDateFormat(publishDate)}`}
              </CustomText>
            </View>
            <View style={styles.slot} />
          </View>
        </View>
      )}
    </SeparatedList>
  );
}
