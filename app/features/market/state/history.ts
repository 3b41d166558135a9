import { custom, model, numberOrZero, trimmed } from '#/services/model';
import { getServiceTime } from '#/services/tokens';
import type { WebSocketStockInfo } from './streamQuote';

/** What a value is called in the daily rows and in the minute rows. */
const either = (daily: string, minute: string) =>
  custom((value, row) => Number(value ?? row[minute] ?? 0), daily, { readingOnly: true });

/** One point of a symbol's price history. */
export class SymbolHistory extends model({
  date: custom((value, row) => String(value ?? row.time ?? '').trim(), undefined, { readingOnly: true }),
  price: either('price', 'close'),
  opening: either('opening', 'open'),
  high: numberOrZero(),
  low: numberOrZero(),
  volume: numberOrZero(),
}) {
  /** A live quote as the newest point. */
  static fromQuote(quote: WebSocketStockInfo) {
    const { lastPx, tradePx, highPx, lowPx, openPx, volume, tradeSz, tradeTime, quoteTime } = quote;
    return SymbolHistory.of({
      date: tradeTime || quoteTime || new Date(getServiceTime()).toISOString(),
      price: lastPx ?? tradePx ?? 0,
      opening: openPx ?? lastPx ?? 0,
      high: highPx ?? lastPx ?? 0,
      low: lowPx ?? lastPx ?? 0,
      volume: volume ?? tradeSz ?? 0,
    });
  }
}

export class SymbolHistoryModel extends model({ symbol: trimmed(), range: trimmed() }) {
  static getObject(symbol?: string, range?: string) {
    return SymbolHistoryModel.of({ symbol, range });
  }
  /** Tells one line from every other. */
  get key() {
    return [this.symbol, this.range].join();
  }
}
