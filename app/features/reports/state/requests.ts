import { custom, model, trimmed } from '#/services/model';

/** The reports service knows an account under this ending. */
const ENDING = '-C';
const accountOf = (value: unknown) => {
  const account = String(value ?? '').trim();
  return account.endsWith(ENDING) ? account : account + ENDING;
};

export class ReportListRequest extends model({
  account: trimmed(),
  documentType: trimmed(),
  /** Whole days, whatever the service calls them. */
  fromMonth: trimmed(),
  toMonth: trimmed(),
}) {}

export class ReportConfirmListRequest extends model({
  account: trimmed(),
  beginDate: trimmed(),
  endDate: trimmed(),
}) {}

export class PnlReportsModel extends model({
  acctNo: custom(accountOf),
  fromDate: trimmed(),
  toDate: trimmed(),
}) {}

export class TaxReportsModel extends model({ docType: trimmed() }, PnlReportsModel) {}
