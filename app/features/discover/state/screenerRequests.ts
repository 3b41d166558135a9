import { model, numberOrZero, one, raw, text, trimmed, values } from '#/services/model';

export class Paging extends model({ limit: raw<number>(), offset: raw<number>() }) {}
export class MoreThan extends model({ moreThan: raw<number>('more_than') }) {}
export class LessThan extends model({ lessThan: raw<number>('less_than') }) {}
export class IncludeExchange extends model({ include: values<readonly string[]>() }) {}
export class Order extends model({ direction: trimmed(), field: trimmed() }) {}

const moreThan = () => one(() => MoreThan);
const paged = { paging: one(() => Paging) };
const ordered = { order: one(() => Order) };
/** The screen shows that it loads. The stock screener's service is told of it too. */
const loading = { showLoader: raw<boolean>() };

/** The largest companies. */
export class TopTrendingStocks extends model({
  ...paged,
  market_cap: moreThan(),
  exchange: one(() => IncludeExchange),
  ...ordered,
  ...loading,
}) {}

/** Those that cost little for what they earn and pay. */
export class TopUnderValuedStocks extends model({
  ...paged,
  pe_ratio: one(() => LessThan),
  dividend_percent: moreThan(),
  market_cap: moreThan(),
  ...loading,
}) {}

export class TopMarketCapStocks extends model({
  ...paged,
  market_cap: moreThan(),
  exchange: one(() => IncludeExchange),
  ...ordered,
  price: moreThan(),
  ...loading,
}) {}

/** Those that have gained most today, or lost most. Its exchanges are a plain list. */
export class TopGainersLosersModel extends model({
  ...paged,
  ...ordered,
  exchange: values<readonly string[]>(),
  volume: moreThan(),
  price: moreThan(),
  ...loading,
  isGainer: raw<boolean>(),
}) {}

export class ETFScreener extends model({
  fundType: raw<string>('fund_type'),
  ...paged,
  market_cap: moreThan(),
  ...ordered,
  ...loading,
}) {
  override get plainRequest() {
    const { showLoader, ...body } = super.plainRequest;
    return body;
  }
}

export class NewsArticlesModel extends model({ language: text(), count: numberOrZero() }) {}
export class FullDetailArticleLanguageModel extends model({ id: numberOrZero('ID'), language: text() }) {}
