import dayjs, { type ManipulateType } from 'dayjs';
import { API_TIME_PARAM_FORMAT, DISPLAY_GRAPH_DATE_FORMAT, getParamDate } from '#/localization/dates';

const now = dayjs();

function range(label: string, unit: ManipulateType, earlier = 0, displayFormat = DISPLAY_GRAPH_DATE_FORMAT) {
  return {
    label,
    startDate: getParamDate(now.subtract(earlier, unit).startOf(unit).valueOf()),
    endDate: getParamDate(now.endOf(unit).valueOf()),
    displayFormat,
    /** What the price history calls the range. */
    value: label.toLowerCase(),
  };
}

/** The time ranges that a price chart offers, by the day on which the app was started. */
export const graphFilterDataSet = Object.freeze([
  range('1D', 'day', 0, API_TIME_PARAM_FORMAT),
  range('1W', 'week'),
  range('1M', 'month'),
  range('3M', 'month', 3),
  range('1Y', 'year'),
  range('5Y', 'year', 5),
]);
