import dayjs from 'dayjs';

/** A day as its wheels were turned, which not every month and year has. */
export interface WishedDay {
  day: number;
  month: number;
  year: number;
}

/** The day nearest to the wish: the 30th where a month has no 31st, and never one outside the limits. */
export function nearestDay({ day, month, year }: WishedDay, min: Date, max: Date) {
  const date = new Date(year, month, Math.min(day, dayjs(new Date(year, month)).daysInMonth()));
  if (dayjs(date).isBefore(min, 'day')) return min;
  return dayjs(date).isAfter(max, 'day') ? max : date;
}
