import { model, number, raw, trimmed } from '#/services/model';
import { cleanedExtraCharFromSymbol } from '#/shell/text';

export class CriteriaLimitModel extends model({
  criteria: trimmed(),
  limit: number(),
  loadQuotes: raw<boolean>(),
}) {
  static getObject(criteria?: string, limit?: number, loadQuotes?: boolean) {
    return CriteriaLimitModel.of({ criteria, limit, loadQuotes });
  }
}

export class SymbolDetailsModel extends model({ symbols: trimmed() }) {
  static getObject(symbols?: string) {
    return SymbolDetailsModel.of({ symbols });
  }
}

export class SymbolCboeDetailsModel extends model({ symbols: trimmed(), showLoader: raw<boolean>() }) {
  static getObject(symbols: string, showLoader?: boolean) {
    return SymbolCboeDetailsModel.of({ symbols: cleanedExtraCharFromSymbol(symbols), showLoader });
  }
}
