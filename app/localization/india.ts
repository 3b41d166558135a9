import dayjs, { type Dayjs } from 'dayjs';
import customParseFormat from 'dayjs/plugin/customParseFormat';
import utc from 'dayjs/plugin/utc';

dayjs.extend(customParseFormat);
dayjs.extend(utc);

const AHEAD_OF_UTC = 5.5 * 3_600_000;

/** What the clocks of India show at an instant, all year the same: a date to be read and formatted, not an instant. */
export const inIndia = (instant: number = Date.now()): Dayjs => dayjs.utc(instant + AHEAD_OF_UTC);

/** The same, from a text such as "01/05/2026 15:07:00 IST". On another zone's clocks this time may not exist. */
export const readIndianTime = (text = ''): Dayjs => dayjs.utc(text, 'MM/DD/YYYY HH:mm:ss [IST]');
