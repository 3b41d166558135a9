import { asSent, figure, list, model, numberOrZero, raw, trimmed, values } from '#/services/model';
import { camelCase } from '#/shell/text';

/** A company that a screen has found. */
export class StockDetails extends model({
  symbol: raw<string>(),
  companyName: trimmed('company_name').bare(),
  lastPrice: figure('last_price'),
  priceChange: figure('price_change'),
  priceChangePercent: figure('price_change_percent'),
  volume: raw(),
  marketCap: figure('market_cap'),
  dividendPercent: raw('dividend_percent'),
  dividendExDate: raw('dividend_ex_date'),
  exchange: raw(),
  exchangeName: raw('exchange_name'),
  industry: raw(),
  industryCode: raw('industry_code'),
  averageVolume30d: raw('average_volume_30d'),
  dividendPayDate: raw('dividend_pay_date'),
  peRatio: raw('pe_ratio'),
  gap: raw(),
}) {
  get getCompanyName() {
    return camelCase(this.companyName);
  }
}

/** A fund that a screen has found. */
export class ETFDetails extends model({
  ...asSent()('leverage', 'inverse', 'volume', 'asset', 'sponsor', 'category'),
  symbol: raw<string>(),
  name: trimmed().bare(),
  expenseRatio: raw('expense_ratio'),
  lastPrice: figure('last_price'),
  priceChange: figure('price_change'),
  priceChangePercent: figure('price_change_percent'),
  fundType: raw('fund_type'),
  marketCap: figure('market_cap'),
  dividendAmount: raw('dividend_amount'),
  dividendPercent: raw('dividend_percent'),
  dividendExDate: raw('dividend_ex_date'),
  dividendPayDate: raw('dividend_pay_date'),
  sectors: values<unknown[]>(),
}) {
  get getCompanyName() {
    return camelCase(this.name);
  }
}

/** One page of the stock screener's finds. */
export class FetchStockScreenerResponse extends model({
  data: list(() => StockDetails)
    .or([])
    .needed('total_records'),
  totalCount: numberOrZero('total_records').bare(),
  currentPage: numberOrZero('current_page').bare(),
  status: numberOrZero().bare(),
}) {
  get count() {
    return this.totalCount ?? 0;
  }
}

/** What the fund screener finds. */
export class ETFScreenerResponse extends model({
  data: list(() => ETFDetails, 'details')
    .or([])
    .needed('count'),
  totalCount: numberOrZero('count').bare(),
}) {
  get count() {
    return this.totalCount ?? 0;
  }
}
