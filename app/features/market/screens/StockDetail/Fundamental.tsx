import { useEffect, useEffectEvent, useState } from 'react';
import { View } from 'react-native';
import { CustomDropDown } from '#/components/CustomDropDown/CustomDropDown';
import { CustomText } from '#/components/CustomText/CustomText';
import { FailedView } from '#/components/EmptyStateView/FailedView';
import { PressableOpacity } from '#/components/PressableOpacity/PressableOpacity';
import { FundamentalShimmerEffect, ShimmerList } from '#/components/Shimmers/Shimmers';
import { SymbolSelector } from '#/features/market/state/symbolSlice';
import { StringConst } from '#/localization/texts';
import { useAppSelector } from '#/services/store';
import { Colors, useTheme } from '#/shell/theme';
import { FinancialDataDisplay } from './FinancialDataDisplay';
import { fundamentalStyles } from './StockDetail.styles';
import type { StatementId } from './statementTable';
import { type FundamentalPeriod, fetchFundamentals } from './useFetchFundamentals';

const texts = StringConst.StockDetail;

const statements: readonly { id: StatementId; name: string }[] = [
  { id: 'income_statement', name: texts.incomeStatement },
  { id: 'balance_sheet', name: texts.balanceSheet },
  { id: 'cash_flow', name: texts.cashFlow },
];
const periods: readonly [FundamentalPeriod, string][] = [
  ['quarterly', texts.quarterly],
  ['annual', texts.annually],
];

/** The statements of the company, one at a time, of its last two years or quarters. */
export function Fundamental({ symbol }: { symbol: string }) {
  const { theme, styles } = useTheme(fundamentalStyles);
  const [statement, setStatement] = useState<StatementId>('income_statement');
  const [period, setPeriod] = useState<FundamentalPeriod>('annual');
  const data = useAppSelector(SymbolSelector.getInsightFundamentals);
  const isLoading = useAppSelector(SymbolSelector.getFundamentalLoading);
  const hasFailed = useAppSelector(SymbolSelector.getFailed)?.fundamentals;
  const mode = useAppSelector(SymbolSelector.getFundamentalsMode);

  // The tab starts with years, also when somebody has left it with quarters, or without an answer.
  const start = useEffectEvent(() => {
    if (mode !== period || (!data && !isLoading)) fetchFundamentals(symbol, period);
  });
  useEffect(() => start(), []);

  const { button, common } = Colors[theme];
  return (
    <View style={styles.section}>
      <View style={styles.choices}>
        <View style={styles.statement}>
          <CustomDropDown
            pickerItems={statements}
            placeholder={texts.fundamental}
            selectedItem={statement}
            onSelected={({ id }) => setStatement(id)}
          />
        </View>
        <View role="radiogroup" style={styles.periods}>
          {periods.map(([id, label]) => (
            <PressableOpacity
              key={id}
              role="radio"
              aria-checked={id === period}
              onPress={() => {
                setPeriod(id);
                fetchFundamentals(symbol, id);
              }}
              style={[styles.period, id === period && styles.activePeriod]}
            >
              <CustomText variant="semiBoldM" color={id === period ? button.bgPrimary : common.gray600}>
                {label}
              </CustomText>
            </PressableOpacity>
          ))}
        </View>
      </View>
      {isLoading && <ShimmerList row={FundamentalShimmerEffect} count={5} />}
      {!isLoading && hasFailed && <FailedView onRetry={() => fetchFundamentals(symbol, period)} />}
      {!isLoading && !hasFailed && (
        <FinancialDataDisplay selectedFundamental={statement} period={period} financialData={data} />
      )}
    </View>
  );
}
