import { StockRecordData } from './quotes';

type Row = [
  symbol: string,
  companyName: string,
  lastPrice: number,
  change: number,
  changePercent: number,
  yesterdayClose: number,
  volume: number,
  marketCap: number,
];

/** Shares that are traded over the counter, and indices: many of their figures are nothing. */
const rows: readonly Row[] = [
  ['ABQNF', 'ABACUS QUARRIES NV', 12.4, 0.15, 1.22, 12.25, 1800, 412_000_000],
  ['BRLTF', 'BOREAL TIMBER PLC', 3.06, -0.04, -1.29, 3.1, 5200, 96_000_000],
  ['CNDRX', '_', 4318.75, 21.5, 0.5, 4297.25, 0, 0],
  ['DLMNF', 'DELMONT MINES LTD', 0.0045, 0, 0, 0.0045, 250_000, 1_300_000],
  ['ESKRY', 'ESKER FERRIES ADR', 27.9, -0.6, -2.11, 28.5, 940, 1_750_000_000],
  ['FJRDF', '', 1.85, 0, 0, 1.85, 0, 0],
  ['GLVNX', '_', 1096.2, -8.3, -0.75, 1104.5, 0, 0],
  ['HRZTF', 'HORIZONT OPTICS AG', 64.1, 1.1, 1.75, 63, 310, 2_900_000_000],
  ['INLTF', 'INLET SHIPPING LTD', 0.0081, 0.0001, 1.25, 0.008, 78_000, 640_000],
  ['JNPRF', 'JUNIPER ROW FOODS SA', 8.72, 0.02, 0.23, 8.7, 2100, 205_000_000],
];

/** Examples of quotes. */
export const stockList = StockRecordData.withInitList(
  rows.map(([symbol, companyName, lastPrice, change, changePercent, yesterdayClose, volume, marketCap]) => ({
    symbol,
    companyName,
    lastPrice,
    change,
    changePercent,
    currency: 'USD',
    dayHigh: Math.max(lastPrice, yesterdayClose),
    dayLow: Math.min(lastPrice, yesterdayClose),
    tradePrice: lastPrice,
    yesterdayClose,
    marketCap,
    volume,
    averageVolume30: volume,
    calendarYearHigh: 0,
    calendarYearLow: 0,
    high52week: 0,
    low52week: 0,
  })),
);
