import { StringConst } from '#/localization/texts';

const { Reports } = StringConst;

export const ReportType = Object.freeze({
  /** Asks for every kind of document; the screen chooses among them. */
  ALL: 'All',
  CONFIRM: 'CONFIRM',
  ACCOUNT_STATEMENT: 'AccountStatement',
  PNL_REPORT: 'PNLReport',
  TAX_REPORT: 'TaxReport',
  HOLDING_STATEMENT: 'HoldingStatement',
} as const);

export const TaxReportType = Object.freeze({
  CAPITAL: 'capital',
  /** The holding statement is asked for like a tax report. */
  HOLDINGS: 'holdings',
  DIVIDEND: 'dividend',
  COMMISSION: 'commission',
  SCHEDULE_FA: 'schedule_fa',
  SCHEDULE_TR: 'schedule_tr',
  SCHEDULE_FSI: 'schedule_fsi',
  FORM_67: 'form_67',
} as const);

export interface ReportOption {
  label: string;
  value: string;
}

export const reportTypeList: readonly ReportOption[] = [
  { label: Reports.confirm, value: ReportType.CONFIRM },
  { label: Reports.accountStatements, value: ReportType.ACCOUNT_STATEMENT },
  { label: Reports.pnl, value: ReportType.PNL_REPORT },
  { label: Reports.taxReport, value: ReportType.TAX_REPORT },
  { label: Reports.holdingStmt, value: ReportType.HOLDING_STATEMENT },
];

export const taxReportTypeList: readonly ReportOption[] = [
  { label: Reports.capGains, value: TaxReportType.CAPITAL },
  { label: Reports.commissionChanges, value: TaxReportType.COMMISSION },
  { label: Reports.dividendOther, value: TaxReportType.DIVIDEND },
  { label: Reports.form67, value: TaxReportType.FORM_67 },
  { label: Reports.scheduleFA, value: TaxReportType.SCHEDULE_FA },
  { label: Reports.scheduleFSI, value: TaxReportType.SCHEDULE_FSI },
  { label: Reports.scheduleTR, value: TaxReportType.SCHEDULE_TR },
];
