import { QuoteRow, type StockRecordProps } from '#/components/StockRecord/QuoteRow';

/** A symbol with its live price, its name in full. */
export const StockRecordV2 = (props: StockRecordProps) => <QuoteRow {...props} />;
