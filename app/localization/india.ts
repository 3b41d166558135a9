import dayjs, { type Dayjs } from 'dayjs';
import utc from 'dayjs/plugin/utc';

dayjs.extend(utc);

const AHEAD_OF_UTC = 5.5 * 3_600_000;

/** What the clocks of India show at an instant, all year the same: a date to be read and formatted, not an instant. */
export const inIndia = (instant: number = Date.now()): Dayjs => dayjs.utc(instant + AHEAD_OF_UTC);
