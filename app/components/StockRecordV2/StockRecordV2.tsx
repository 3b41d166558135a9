import { QuoteRow, type StockRecordProps } from '#/components/StockRecord/QuoteRow';

/** A symbol with its live price, its name in full. A price that isn't known yet shows as the currency alone. */
export function StockRecordV2(props: StockRecordProps) {
  const { lastPrice, change, changePercent } = props.data;
  return <QuoteRow start={{ lastPx: lastPrice, change, changePercent }} {...props} />;
}
