import { View } from 'react-native';
import { CustomText } from '#/components/CustomText/CustomText';
import { Divider } from '#/components/Divider/Divider';
import type { FundamentalsResponse } from '#/features/market/state/research';
import { StringConst } from '#/localization/texts';
import { Colors, useTheme } from '#/shell/theme';
import { financialDisplayStyles } from './StockDetail.styles';
import { type StatementId, statementTable } from './statementTable';
import type { FundamentalPeriod } from './useFetchFundamentals';

const { fundamentalHeaderTitle, noDataFundamental } = StringConst.StockDetail;

interface FinancialDataDisplayProps {
  selectedFundamental: StatementId;
  period: FundamentalPeriod;
  financialData: FundamentalsResponse | null;
}

/** One statement, a column for each period. */
export function FinancialDataDisplay({
  selectedFundamental,
  period,
  financialData,
}: FinancialDataDisplayProps) {
  const { theme, styles } = useTheme(financialDisplayStyles);
  const { common, text, toast } = Colors[theme];
  const table = statementTable(financialData, selectedFundamental, period);
  if (!table)
    return (
      <CustomText variant="mediumL" textAlign="center" color={common.gray600} style={styles.nothing}>
        {noDataFundamental}
      </CustomText>
    );
  return (
    <View>
      <View style={[styles.row, styles.heading]}>
        <CustomText variant="semiBoldM" style={styles.label}>
          {fundamentalHeaderTitle}
        </CustomText>
        {table.periods.map((key) => (
          <CustomText key={key} variant="semiBoldM" style={styles.value}>
            {key}
          </CustomText>
        ))}
      </View>
      {table.rows.map(({ label, values }, index) => (
        <View key={label}>
          {index > 0 && <Divider style={styles.line} />}
          <View style={styles.row}>
            <CustomText variant="mediumM" style={styles.label}>
              {label}
            </CustomText>
            {values.map((value) => (
              <CustomText
                key={value.period}
                variant="semiBoldM"
                color={value.isNegative ? toast.fail.primary : text.textPrimary}
                style={styles.value}
              >
                {value.text}
              </CustomText>
            ))}
          </View>
        </View>
      ))}
    </View>
  );
}
