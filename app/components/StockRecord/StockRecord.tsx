import { QuoteRow, type StockRecordProps } from './QuoteRow';

/** A symbol with its live price, its name on one line. */
export const StockRecord = (props: StockRecordProps) => <QuoteRow nameLines={1} {...props} />;
