import { SymbolDetailsResponse } from '#/features/market/state/fullQuote';
import { TradeOrderResponse } from '#/features/trading/state/orders';
import { asSent, each, figure, list, model, one, raw, record, trimmed } from '#/services/model';

/** An order that the cost of a holding is made up of. */
class CostOrder extends model(
  { destination: record<object>(), ...asSent()('execTime', 'clientSourceId', 'profitLoss', 'executedDate') },
  TradeOrderResponse,
) {}

const figures = each(figure);

/** One holding. Beside what the app reads, the platform's own reckoning travels along. */
export class Entries extends model({
  symbol: trimmed().or(''),
  currency: raw<string>(),
  quote: one(() => SymbolDetailsResponse),
  costOrders: list(() => CostOrder),
  ...figures('quantity', 'precisePrice', 'preciseCostValue'),
  /** Sold without being owned. */
  short: raw<boolean>(),
  ...asSent()('option', 'bond', 'lent', 'accountId', 'numAccounts', 'type', 'intraday', 'overnight'),
  ...asSent()('liquidationTransaction', 'hasRecentUpgrade', 'hasRecentDowngrade', 'long', 'accountType'),
  ...figures('price', 'value', 'costValue', 'gain', 'gainPercent', 'daysValue', 'longCash', 'longMargin'),
  ...figures(
    'industryValue',
    'industryPercentage',
    'subIndustryValue',
    'sectorValue',
    'groupValue',
    'indValue',
  ),
  ...figures('dividendPayment', 'liquidationQuantity', 'rtbWeight', 'daysValueNoFX', 'gainPercentDecimal'),
  ...figures('preciseValue', 'preciseValueNoFX', 'preciseDividendPayment', 'preciseDaysValue', 'preciseGain'),
  ...figures('preciseDaysValueNoFX', 'preciseGainPercent', 'preciseGainPercentDecimal', 'preciseQuantity'),
  ...figures('preciseIndustryValue', 'preciseIndustryPercentage', 'preciseLiquidationQuantity'),
}) {}

/** All that an account holds, and what it is worth by the platform's last reckoning. */
export class PortfolioResponse extends model({
  currency: raw<string>(),
  entries: list(() => Entries).needed('numberOfEntries'),
  ...figures('totalCost', 'total', 'totalGain', 'totalGainPct', 'totalDaysValue', 'numberOfEntries'),
  ...asSent<boolean>()('containsShort', 'containsEquities', 'containsOptions'),
}) {}

export class PortfolioForm extends model({
  ...asSent<boolean>()('loadQuotes', 'loadCost', 'loadIndustries'),
  accountId: raw<number>(),
  showLoader: raw<boolean>(),
}) {
  static getObject(accountId: number, showLoader: boolean) {
    return PortfolioForm.of({
      loadQuotes: true,
      loadCost: true,
      loadIndustries: true,
      accountId,
      showLoader,
    });
  }
  override get plainRequest() {
    const { showLoader, ...query } = super.plainRequest;
    return query;
  }
}
