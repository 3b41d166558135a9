import { View } from 'react-native';
import { CustomHeader } from '#/components/CustomHeader/CustomHeader';
import { CustomText } from '#/components/CustomText/CustomText';
import { PagerTabBar } from '#/components/PagerTabBar/PagerTabBar';
import { Highlight } from '#/features/insights/components/Highlight';
import { insightStyles } from '#/features/insights/components/insightStyles';
import { SeparatedList } from '#/features/insights/components/SeparatedList';
import { dayWiseFii, fpiSectoral } from '#/features/insights/state/investorFlows';
import { toDateFormat } from '#/localization/formats';
import { StringConst } from '#/localization/texts';
import { useTheme } from '#/shell/theme';

const texts = StringConst.FiiDii;

/** What foreign and domestic institutions have bought, less what they have sold. */
export function FiiDiiScreen() {
  const { styles } = useTheme(insightStyles);
  return (
    <View style={styles.screen}>
      <CustomHeader showBack title={texts.title} />
      <PagerTabBar
        tabLabels={[texts.dayWise, texts.fpiSectoral]}
        components={[<DayWise key="days" />, <FpiSectoral key="sectors" />]}
      />
    </View>
  );
}

function DayWise() {
  const { styles } = useTheme(insightStyles);
  return (
    <SeparatedList
      items={dayWiseFii}
      keyOf={({ date }) => date}
      heading={
        <View style={styles.ends}>
          <CustomText variant="boldL">{texts.netBuySell}</CustomText>
          <CustomText variant="boldL">{texts.rsCr}</CustomText>
        </View>
      }
    >
      {(day) => (
        <View style={styles.record}>
          <DayFigures
            date={day.date}
            figures={[
              [texts.fiiCmPr, day.fiiCm],
              [texts.diiCmPr, day.DiiCm],
              [texts.fiiIdxFut, day.fiiIdxFut],
              [texts.fiiIdxOpt, day.fiiIdxOpt],
              [texts.fiiStkFut, day.FiiStkFut],
              [texts.fiiStkOpt, day.FiiStkOpt],
            ]}
          />
          <Highlight />
        </View>
      )}
    </SeparatedList>
  );
}

const FpiSectoral = () => (
  <SeparatedList items={fpiSectoral} keyOf={({ date }) => date}>
    {({ date, sectors }) => (
      <DayFigures date={date} figures={sectors.map(({ name, value }) => [name, value])} />
    )}
  </SeparatedList>
);

interface DayFiguresProps {
  date: string;
  figures: readonly (readonly [name: string, value: number])[];
}

function DayFigures({ date, figures }: DayFiguresProps) {
  const { styles } = useTheme(insightStyles);
  return (
    <View style={styles.record}>
      <CustomText style={styles.date}>{toDateFormat(date)}</CustomText>
      {figures.map(([name, value]) => (
        <View key={name} style={styles.ends}>
          <CustomText variant="regularL">{name}</CustomText>
          <CustomText variant="regularL">{String(value)}</CustomText>
        </View>
      ))}
    </View>
  );
}
