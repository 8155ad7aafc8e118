import dayjs from 'dayjs';
import 'dayjs/locale/ru';

type DateText = string | null | undefined;

const momentOf = (date: DateText) => {
  const moment = dayjs(date || null);
  return moment.isValid() ? moment.locale('ru') : undefined;
};

type Wording = {
  /** Uses "Сегодня" and "Вчера". */
  useRelativeDates?: boolean;
  /** Adds the year if the month alone would be ambiguous. */
  useOptionalYear?: boolean;
  /** The day on which it is read. By default, the current one. */
  today?: number;
};

/** A readable day: "5 марта". Empty if there is no date. */
export function getReadableDate(
  date: DateText,
  { useRelativeDates, useOptionalYear, today }: Wording = {},
): string {
  const moment = momentOf(date);
  if (!moment) return '';
  const now = dayjs(today);
  if (useRelativeDates && moment.isSame(now, 'day')) return 'Сегодня';
  if (useRelativeDates && moment.isSame(now.subtract(1, 'day'), 'day')) return 'Вчера';
  const isLongAgo = now.startOf('month').diff(moment, 'month', true) > 11;
  const year = useOptionalYear && isLongAgo ? ` ${moment.year() % 100}` : '';
  return moment.format('D MMMM') + year;
}

/** "9:05" by default. */
export const getReadableTime = (date: DateText, format = 'H:mm'): string =>
  momentOf(date)?.format(format) ?? '';

/** Identifies a day. */
export const getDateString = (date: DateText): string => getReadableTime(date, 'YYYY-MM-DD');
