import { StringConst } from '#/localization/texts';

const { DashboardV3 } = StringConst;

/** What the first tab shows one of. */
export const DashboardSectionId = Object.freeze({
  TOP_STOCKS: '1',
  TOP_ETFS: '2',
  SCREENERS: '3',
  SECTORIAL_BREAKDOWN: '4',
} as const);

/** The chips that choose among them, in their order. */
export const STOCKS_SECTION = Object.freeze([
  { name: DashboardV3.stocks, id: DashboardSectionId.TOP_STOCKS },
  { name: DashboardV3.topETFs, id: DashboardSectionId.TOP_ETFS },
  { name: DashboardV3.sectorialBreakdown, id: DashboardSectionId.SECTORIAL_BREAKDOWN },
  { name: DashboardV3.screeners, id: DashboardSectionId.SCREENERS },
]);

/** The times over which industries are compared. */
export const INDUSTRIES_RANKING_CHANGE = Object.freeze([
  { id: '1', name: '1D' },
  { id: '2', name: '1W' },
  { id: '3', name: '2W' },
  { id: '4', name: '1M' },
]);
