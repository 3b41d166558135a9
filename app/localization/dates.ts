import dayjs, { type Dayjs, type OpUnitType } from 'dayjs';
import customParseFormat from 'dayjs/plugin/customParseFormat';
import relativeTime from 'dayjs/plugin/relativeTime';
import utc from 'dayjs/plugin/utc';

dayjs.extend(customParseFormat);
dayjs.extend(relativeTime);
dayjs.extend(utc);

export const YEAR_FORMAT = 'YYYY';
export const MONTH_FORMAT = 'MM';
export const MONTH_YEAR_FORMAT = 'MMM YYYY';
export const MONTH_YEAR_FORMAT_BY_REPORTS = 'MMMM YYYY';
export const API_DATE_PARAM_FORMAT = 'MM/DD/YYYY';
export const API_TIME_PARAM_FORMAT = 'HH:mm:ss';
export const API_DATE_TIME_PARAM_FORMAT = 'DD/MM/YYYY HH:mm:ss';
export const CHART_DATE_TIME_FORMAT = 'MM/DD/YYYY HH:mm:ss';
export const RECEIVED_DATE_FORMAT = 'YYYY-MM-DD';
export const DISPLAY_DATE_FORMAT = 'DD/MM/YYYY';
export const DISPLAY_TIME_FORMAT = 'hh:mm A';
export const DISPLAY_DATE_TIME_FORMAT = 'MM/DD/YYYY hh:mm A';
export const DISPLAY_DATE_FORMAT_WITH_HYPHEN = 'YYYY-MM-DD';
export const DISPLAY_GRAPH_DATE_FORMAT = 'MMM DD, YYYY';

/** A date, milliseconds since 1970, or an ISO text. A text without a zone, even a date alone, is local time. */
export type DateValue = Date | number | string;

/** Reads a text that is written in `pattern`. An ISO text is read whole, with its zone and any fraction of a second. */
export const readDate = (text: string, pattern: string) =>
  pattern.startsWith('YYYY-MM-DDT') ? dayjs(text) : dayjs(text, pattern);

/** What the services leave out or spoil is shown as nothing. */
const written = (date: Dayjs, pattern: string) => (date.isValid() ? date.format(pattern) : '');

/** A text in another form. One without a zone stays as it is, even if this phone's clocks never showed that hour. */
const rewritten = (text: string, pattern: string, shown: string) =>
  written(pattern.startsWith('YYYY-MM-DDT') ? dayjs(text) : dayjs.utc(text, pattern), shown);

export const getFormattedDateTime = (value: DateValue, pattern = DISPLAY_DATE_TIME_FORMAT) =>
  written(dayjs(value), pattern);

export const getFormattedDate = (value: DateValue, pattern = DISPLAY_DATE_FORMAT) =>
  written(dayjs(value), pattern);

export const getFormattedTime = (value: DateValue, pattern = DISPLAY_TIME_FORMAT) =>
  written(dayjs(value), pattern);

export const getParamDate = (value: DateValue, pattern = API_DATE_PARAM_FORMAT) =>
  dayjs(value).format(pattern);

export const formatToMMDDYYYY = (value: DateValue) => dayjs(value).format('MM/DD/YYYY');

/** "Feb 03, 2025, 4.05 PM". The wall-clock time of India that the transfers carry is shown unchanged. */
export const formattedDate = (text: string, pattern = 'MM/DD/YYYY HH:mm:ss [IST]') =>
  rewritten(text, pattern, 'MMM DD, YYYY, h.mm A');

export const formattedDateOnly = (text: string) => rewritten(text, 'MM/DD/YYYY', 'MMM DD, YYYY');

export const formattedDateOnlyFromIST = (text: string) =>
  rewritten(text, 'MM/DD/YYYY HH:mm:ss', 'MMM DD, YYYY');

export const getReceivedDateIOSFormat = (text: string, pattern = RECEIVED_DATE_FORMAT) =>
  readDate(text, pattern).format('YYYY-MM-DDTHH:mm:ss.SSSZ');

/** Whole units from the second date, or from now, to the first; negative when the first lies before. */
export const differenceIn = (value: DateValue, other: DateValue = new Date(), unit: OpUnitType = 'day') =>
  dayjs(value).diff(other, unit);

export const fromNowString = (value: DateValue) => dayjs(value).fromNow();

export const isToday = (value: DateValue) => dayjs(value).isSame(dayjs(), 'day');

export const getCurrentDateInISOFormat = () => new Date().toISOString();

export const getMinDateForDobPicker = () => dayjs().subtract(100, 'year').toDate();

/** The local time down to the millisecond, as digits alone. */
export const getTimeStampForUniqueID = () => dayjs().format('YYYYMMDDHHmmssSSS');
