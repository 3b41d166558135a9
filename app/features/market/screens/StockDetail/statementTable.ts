import type { FundamentalsResponse } from '#/features/market/state/research';
import { formatLargeUSD } from '#/shell/money';
import { camelCase } from '#/shell/text';
import type { FundamentalPeriod } from './useFetchFundamentals';

/** The lines of each statement that are shown, in their order. */
const shownLines = {
  income_statement: [
    'ebit',
    'ebitda',
    'gross_profit',
    'net_income',
    'operating_expense',
    'operating_income',
    'operating_revenue',
    'total_expenses',
    'total_revenue',
  ],
  balance_sheet: [
    'accounts_payable',
    'accounts_receivable',
    'cash_and_cash_equivalents',
    'current_assets',
    'current_debt',
    'long_term_debt',
    'net_tangible_assets',
  ],
  cash_flow: [
    'beginning_cash_position',
    'capital_expenditure',
    'cash_dividends_paid',
    'change_in_account_payable',
    'changes_in_account_receivables',
    'changes_in_cash',
    'end_cash_position',
    'operating_cash_flow',
  ],
} as const;
export type StatementId = keyof typeof shownLines;

/** "2024", or "2024Q3". */
const periodKeys = { annual: /^\d{4}$/, quarterly: /\d{4}Q\d/ };

const shownValue = (value: unknown) => {
  if (value === undefined || value === null || value === '') return '-';
  return typeof value === 'number' ? formatLargeUSD(value) : String(value);
};

/** A statement of the last two years or quarters; nothing if the company has none. */
export function statementTable(
  data: FundamentalsResponse | null,
  statement: StatementId,
  period: FundamentalPeriod,
) {
  const entries: Readonly<Record<string, Readonly<Record<string, unknown>>>> | null | undefined =
    data?.[statement];
  if (!entries) return undefined;
  const periods = Object.keys(entries)
    .filter((key) => periodKeys[period].test(key))
    .sort()
    .slice(-2);
  const lines = periods.length ? shownLines[statement] : [];
  return {
    periods,
    rows: lines.map((line) => ({
      label: camelCase(line.replaceAll('_', ' ')),
      values: periods.map((key) => {
        const value = entries[key]?.[line];
        return { period: key, text: shownValue(value), isNegative: typeof value === 'number' && value < 0 };
      }),
    })),
  };
}
