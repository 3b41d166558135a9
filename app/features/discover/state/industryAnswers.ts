import { SymbolDetailsResponse } from '#/features/market/state/fullQuote';
import { figure, model, one, raw, readModel } from '#/services/model';

/** A quote as the platform's research sends it, names and all. */
class ResearchQuote extends SymbolDetailsResponse {
  override get getCompanyName() {
    return this.companyName ?? '';
  }
  get priceChange() {
    return this.getChange;
  }
  get priceChangePercent() {
    return this.getChangePercent;
  }
}

/** One of the largest companies of a sector. */
export class IndustriesCompaniesResponse extends ResearchQuote {}

// The accessors have the names that the fields have on the wire.
const value = <Value>(wire: string) => raw<Value>(wire).bare();
const count = (wire: string) => figure(wire).bare();

export class Industry extends model({
  industryTypeValue: value<string>('industryType'),
  levelCodeValue: count('levelCode'),
  industryNameValue: value<string>('industryName'),
  symbolsValue: value<unknown[]>('symbols'),
  sizeValue: count('size'),
}) {
  get industryType() {
    return this.industryTypeValue ?? '';
  }
  /** The five digits of the industry; the first three are its sector's. */
  get levelCode() {
    return this.levelCodeValue ?? 0;
  }
  get industryName() {
    return this.industryNameValue ?? '';
  }
  get symbols() {
    return this.symbolsValue ?? [];
  }
  get size() {
    return this.sizeValue ?? 0;
  }
}

/** How an industry's prices have changed, in percent, beside those of the others. */
export class IndustriesRankingsResponse extends model({
  industryValue: one(() => Industry, 'industry').bare(),
  priceRankValue: count('priceRank'),
  priceChangeValue: count('priceChange'),
  priceChangeOneWeekValue: count('priceChangeOneWeek'),
  priceChangeTwoWeeksValue: count('priceChangeTwoWeeks'),
  priceChangeOneMonthValue: count('priceChangeOneMonth'),
  marketCapRankValue: count('marketCapRank'),
  marketCapValue: count('marketCap'),
  marketCapChangeValue: count('marketCapChange'),
  marketCapChangeOneWeekValue: count('marketCapChangeOneWeek'),
  marketCapChangeTwoWeeksValue: count('marketCapChangeTwoWeeks'),
  marketCapChangeOneMonthValue: count('marketCapChangeOneMonth'),
}) {
  get industry() {
    return this.industryValue ?? new Industry();
  }
  get priceRank() {
    return this.priceRankValue ?? 0;
  }
  get priceChange() {
    return this.priceChangeValue ?? 0;
  }
  get priceChangeOneWeek() {
    return this.priceChangeOneWeekValue ?? 0;
  }
  get priceChangeTwoWeeks() {
    return this.priceChangeTwoWeeksValue ?? 0;
  }
  get priceChangeOneMonth() {
    return this.priceChangeOneMonthValue ?? 0;
  }
}

/** A fund that holds much of one sector. */
export class ETFBreakdownItem extends model({
  symbol: raw<string>(),
  quote: one(() => ResearchQuote).or(new ResearchQuote()),
}) {}

/** The funds of each sector, by the key of `LevelCodeToIndustryMap`; the first is the one to chart. */
export class ETFBreakdownResponse {
  readonly [sector: string]: ETFBreakdownItem[] | undefined;

  static withInit(body?: unknown): ETFBreakdownResponse {
    const lists = Object.entries(body ?? {}).filter(([, entries]) => Array.isArray(entries));
    return Object.assign(
      new ETFBreakdownResponse(),
      Object.fromEntries(lists.map(([sector, entries]) => [sector, readModel(ETFBreakdownItem, entries)])),
    );
  }
}
