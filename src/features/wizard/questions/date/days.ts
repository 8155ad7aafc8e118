// A day is a string like "2025-05-01", the same format as in answers. It means the same day in every time zone, and
// can be compared as a string. Only the kit's calendar and the clock use exact times.
import dayjs from 'dayjs';
import 'dayjs/locale/ru';

export type Day = string;

const FORMAT = 'YYYY-MM-DD';

/** The day of a given time in the customer's time zone. */
export const getRFCDate = (moment: Date): Day => dayjs(moment).format(FORMAT);

/** Reads a day from an answer, or from a question's date with or without a time. */
export function readDay(text: string | null | undefined): Day | undefined {
  const date = dayjs(text ?? '');
  return date.isValid() ? date.format(FORMAT) : undefined;
}

export const addDays = (day: Day, count: number): Day => dayjs(day).add(count, 'day').format(FORMAT);

/** "5 мая" */
export const printDay = (day: Day): string => dayjs(day).locale('ru').format('D MMMM');

/** "5 мая", or "5 мая 2025 г." in another year. */
export const printDayOfYear = (day: Day, today: Day): string =>
  day.slice(0, 4) === today.slice(0, 4) ? printDay(day) : dayjs(day).locale('ru').format('D MMMM YYYY [г.]');

// The calendar treats two times less than 24 hours apart as the same day. These times are chosen so that it never
// confuses two days, even if one of them has only 23 hours.
export const toCalendarDay = (day: Day): Date => dayjs(day).hour(12).toDate();
export const toCalendarMin = (day: Day): Date => dayjs(day).endOf('day').toDate();
export const toCalendarMax = (day: Day): Date => dayjs(day).startOf('day').subtract(1, 'hour').toDate();
