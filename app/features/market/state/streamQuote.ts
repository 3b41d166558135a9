import { type Field, figure, model, raw, trimmed } from '#/services/model';

const lowerFirst = (name: string) => name.charAt(0).toLowerCase() + name.slice(1);

/** Fields that the stream sends under their own names, but with a capital first letter. */
const capital =
  <Kind extends Field<unknown, unknown>>(kind: (wire: string) => Kind) =>
  <Name extends string>(...names: Name[]) =>
    Object.fromEntries(names.map((name) => [lowerFirst(name), kind(name)])) as Record<
      Uncapitalize<Name>,
      Kind
    >;

/** One quote of the market-data stream. */
export class WebSocketStockInfo extends model({
  ...capital(raw<string>)('Symbol', 'TradeTime', 'QuoteTime'),
  companyName: trimmed('CompName'),
  change: figure('Change').bare(),
  changePercent: figure('ChangePercent').bare(),
  ...capital(figure)(
    'YestClosePx',
    'Volume',
    'OpenPx',
    'HighPx',
    'LowPx',
    'LastPx',
    'TradePx',
    'TradeSz',
    'PeRatio',
    'High52wPx',
    'Low52wPx',
    'DivYield',
    'MktCap',
    'FundBeta',
  ),
  ...capital(raw)(
    'IssueMarket',
    'ClosingPx',
    'AskPx',
    'AskSz',
    'BidPx',
    'BidSz',
    'Column',
    'TradeRegion',
    'TradeRegionName',
    'Condition',
    'PostLastPx',
    'PostTradeTime',
    'AvgVol30d',
    'DivAmt',
    'PayDate',
    'DivDateEx',
    'ComShrsOut',
    'CompDesc',
    'InfoTime',
    'CalendarYearHigh',
    'CalendarYearLow',
    'CalendarYearHighDate',
    'CalendarYearLowDate',
    'YesterdayTradeVolume',
    'Status',
    'PreLastPx',
    'PreTradeTime',
    'BidExch',
    'AskExch',
    'InstrType',
    'DividendPaymentDate',
    'DividendExDate',
    'DividendRate',
    'High52wDate',
    'Low52wDate',
    'MarketName',
    'MarketDesc',
    'CountryCode',
    'TimeZone',
    'DataSource',
  ),
  vwap: raw('VWAP'),
  mic: raw('MIC'),
  isin: raw('ISIN'),
  cusip: raw('CUSIP'),
  sedol: raw('SEDOL'),
  gics: raw('GICS'),
}) {
  get lastPrice() {
    return this.lastPx;
  }
  get getLastPrice() {
    return this.lastPx;
  }
  get getChange() {
    return this.change;
  }
  get getChangePercent() {
    return this.changePercent;
  }
}
