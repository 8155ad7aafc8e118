import dayjs from 'dayjs';
import 'dayjs/locale/ru';

type DateText = string | null | undefined;

const momentOf = (date: DateText) => {
  const moment = dayjs(date || null);
  return moment.isValid() ? moment.locale('ru') : undefined;
};

type Wording = {
  /** "Сегодня", "Вчера". */
  useRelativeDates?: boolean;
  /** Names the year where the month alone could be taken for a later one. */
  useOptionalYear?: boolean;
};

/** A day as people say it: "5 марта". Empty if there is none. */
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

/** "9:05", unless another format is asked for. */
export const getReadableTime = (date: DateText, format = 'H:mm'): string =>
  momentOf(date)?.format(format) ?? '';

/** Tells one day from another. */
export const getDateString = (date: DateText): string => getReadableTime(date, 'YYYY-MM-DD');
