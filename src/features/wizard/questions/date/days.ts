// A day is a text like "2025-05-01", as answers write it. It is the same day in every time zone, texts of days can be
// compared, and only the kit's calendar and the clock deal in moments.
import dayjs from 'dayjs';
import 'dayjs/locale/ru';

export type Day = string;

const FORMAT = 'YYYY-MM-DD';

/** The day that a moment belongs to where the customer is. */
export const getRFCDate = (moment: Date): Day => dayjs(moment).format(FORMAT);

/** Reads a day out of an answer, or of a question's date with or without a time. */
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

/** A hook, because React Compiler would keep the day of an earlier render. */
export const useToday = (): Day => getRFCDate(new Date());

// The calendar takes two moments for one day if they are less than 24 hours apart. These stay clear of that border for
// every day that it can draw, also where a day has 23 hours.
export const toCalendarDay = (day: Day): Date => dayjs(day).hour(12).toDate();
export const toCalendarMin = (day: Day): Date => dayjs(day).endOf('day').toDate();
export const toCalendarMax = (day: Day): Date => dayjs(day).startOf('day').subtract(1, 'hour').toDate();
