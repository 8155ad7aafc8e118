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
};

/** A readable day: "5 марта". Empty if there is no date. */
export function getReadableDate(date: DateText, { useRelativeDates, useOptionalYear }: Wording = {}): string {
  const moment = momentOf(date);
  if (!moment) return '';
  const today = dayjs();
  if (useRelativeDates && moment.isSame(today, 'day')) return 'Сегодня';
  if (useRelativeDates && moment.isSame(today.subtract(1, 'day'), 'day')) return 'Вчера';
  const isLongAgo = today.startOf('month').diff(moment, 'month', true) > 11;
  const year = useOptionalYear && isLongAgo ? ` ${moment.year() % 100}` : '';
  return moment.format('D MMMM') + year;
}

/** "9:05" by default. */
export const getReadableTime = (date: DateText, format = 'H:mm'): string =>
  momentOf(date)?.format(format) ?? '';

/** Identifies a day. */
export const getDateString = (date: DateText): string => getReadableTime(date, 'YYYY-MM-DD');
