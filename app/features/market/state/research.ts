import { asSent, custom, figure, model, one, raw, trimmed } from '#/services/model';
import { camelCase } from '#/shell/text';
import { TesmoFnLogoResponse } from './logos';
import { balanceItems, cashFlowItems, incomeItems } from './statementItems';

const texts = asSent<string>();

export class Sector extends model(texts('sector', 'industry', 'industry_group', 'sub_industry')) {}
export class EarningRelease extends model(
  asSent()('date', 'time', 'start_time', 'quarter', 'status', 'exchange'),
) {}

/** Who a company is. */
export class InsightQuoteProfileSymbolResponse extends model({
  symbol: raw<string>().or(''),
  shortCompanyName: raw<string>('short_company_name'),
  companyName: trimmed('company_name').bare(),
  legalCompanyName: raw<string>('legal_company_name'),
  shortDescription: raw<string>('short_description'),
  longDescription: raw<string>('long_description'),
  ...texts('address', 'city', 'country', 'province', 'phone', 'fax', 'email', 'exchange', 'mic'),
  countryCode: raw<string>('country_code'),
  postalCode: raw<string>('postal_code'),
  website: raw<string>().or(''),
  employeesNumber: figure('employees_number').or(0),
  fundType: raw<string>('fund_type'),
  logo: one(() => TesmoFnLogoResponse),
  sector: one(() => Sector),
  earningRelease: one(() => EarningRelease, 'earning_release'),
  marketCap: figure('market_cap').or(0),
  institutionalOwnershipPercent: figure('institutional_ownership_percent'),
  insiderOwnershipPercent: figure('insider_ownership_percent'),
  fundOwnershipPercent: figure('fund_ownership_percent'),
  exchangeName: raw<string>('exchange_name'),
}) {
  get getCompanyName() {
    return camelCase(this.companyName);
  }
}

/** The figures of one period by line; those that the company doesn't report are there without a value. */
type Entry<Item extends string> = { readonly [Line in Item]?: unknown };
export type IncomeStatementEntry = Entry<(typeof incomeItems)[number]>;
export type CashFlowEntry = Entry<(typeof cashFlowItems)[number]>;
export type BalanceSheetEntry = Entry<(typeof balanceItems)[number]>;

/** A statement by period: "2025", or "2025Q1". */
export type Statement<Period> = Readonly<Record<string, Period>>;

function statement<Item extends string>(items: readonly Item[]) {
  const blank = Object.fromEntries(items.map((item) => [item, undefined]));
  return custom((value) => {
    if (typeof value !== 'object' || value === null) return value as null | undefined;
    const periods = Object.entries(value).map(([period, lines]) => [
      period,
      { ...blank, ...(typeof lines === 'object' && lines) },
    ]);
    return Object.fromEntries(periods) as Statement<Entry<Item>>;
  });
}

/** A company's statements. */
export class FundamentalsResponse extends model({
  income_statement: statement(incomeItems),
  cash_flow: statement(cashFlowItems),
  balance_sheet: statement(balanceItems),
  currency: raw<string>(),
}) {}

export class InsightQuoteProfileSymbolModel extends model({ symbol: trimmed() }) {
  static getObject(symbol?: string) {
    return InsightQuoteProfileSymbolModel.of({ symbol });
  }
}

export class FundamentalsModel extends model({ symbol: trimmed(), mode: trimmed() }) {
  static getObject(symbol?: string, mode?: 'annual' | 'quarterly') {
    return FundamentalsModel.of({ symbol, mode });
  }
}
