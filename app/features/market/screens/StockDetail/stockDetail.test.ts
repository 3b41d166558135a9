import { FundamentalsResponse } from '#/features/market/state/research';
import { markerPlace, safeValue } from './safeValue';
import { statementTable } from './statementTable';

const yearOf = (net_income: unknown) => ({ net_income, total_revenue: 999.999 });

it('shows the last two periods of a kind, the older first', () => {
  const data = FundamentalsResponse.withInit({
    income_statement: {
      currency: 'USD',
      2024: yearOf(-1_500_000),
      2022: yearOf(1),
      2023: yearOf(''),
      '2024Q2': yearOf(2),
      '2023Q4': yearOf(2),
      '2024Q1': yearOf('n/a'),
    },
    balance_sheet: { 2024: null },
  });
  const years = statementTable(data, 'income_statement', 'annual');
  expect(years?.periods).toEqual(['2023', '2024']);
  expect(years?.rows).toHaveLength(9);
  expect(years?.rows[3]).toEqual({
    label: 'Net Income',
    values: [
      { period: '2023', text: '-', isNegative: false },
      { period: '2024', text: '-1.50mn', isNegative: true },
    ],
  });
  expect(years?.rows[8]?.values[0]?.text).toBe('999.99');

  const quarters = statementTable(data, 'income_statement', 'quarterly');
  expect(quarters?.periods).toEqual(['2024Q1', '2024Q2']);
  expect(quarters?.rows[3]?.values[0]?.text).toBe('n/a');

  expect(statementTable(data, 'balance_sheet', 'annual')?.rows[0]?.values).toMatchObject([{ text: '-' }]);
  expect(statementTable(data, 'balance_sheet', 'quarterly')).toEqual({ periods: [], rows: [] });
  expect(statementTable(data, 'cash_flow', 'annual')).toBeUndefined();
});

it('keeps the mark on its line', () => {
  const place = (low: number, high: number, current: number) => markerPlace({ low, high, current }, 200, 12);
  expect([place(10, 20, 15), place(10, 20, 5), place(10, 20, 30), place(10, 10, 10)]).toEqual([
    100, 6, 194, 6,
  ]);
  expect([safeValue('12.5 USD'), safeValue(null), safeValue(undefined), safeValue(3)]).toEqual([
    12.5, 0, 0, 3,
  ]);
});
