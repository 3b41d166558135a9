const names: Readonly<Record<string, string>> = {
  DIA: 'Dow Jones ETF',
  QQQ: 'Invesco Trust ETF',
  SPY: 'SPDR S&P500 ETF',
  XLE: 'SPDR Energy ETF',
  XLV: 'SPDR Health ETF',
  XLF: 'SPDR Financial ETF',
  XLK: 'SPDR Tech ETF',
};

/** What the index funds at the head of the home tab are called; nothing for any other symbol. */
export const FetchIndicesNames = (symbol: string) =>
  (Object.hasOwn(names, symbol) ? names[symbol] : '') ?? '';
