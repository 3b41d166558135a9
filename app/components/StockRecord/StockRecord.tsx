import { QuoteRow, type StockRecordProps } from './QuoteRow';

/** A symbol with its live price, its name on one line. */
export function StockRecord(props: StockRecordProps) {
  const { lastPrice, change, changePercent } = props.data;
  const start = { lastPx: lastPrice ?? 0, change: change ?? 0, changePercent };
  return <QuoteRow nameLines={1} start={start} {...props} />;
}
