import dayjs from 'dayjs';
import 'dayjs/locale/ru';
import duration from 'dayjs/plugin/duration';
import isSameOrAfter from 'dayjs/plugin/isSameOrAfter';
import relativeTime from 'dayjs/plugin/relativeTime';
import updateLocale from 'dayjs/plugin/updateLocale';

export const MILLISECONDS_IN_DAY = 24 * 60 * 60 * 1000;

/** Each label is used up to `r` of its unit `d`. Seconds are never shown. */
const thresholds = [
  { l: 's', r: 1 },
  { l: 'm', r: 1 },
  { l: 'mm', r: 59, d: 'minute' },
  { l: 'h', r: 1 },
  { l: 'hh', r: 23, d: 'hour' },
  { l: 'd', r: 1 },
  { l: 'dd', r: 29, d: 'day' },
  { l: 'M', r: 1 },
  { l: 'MM', r: 11, d: 'month' },
  { l: 'y', r: 1 },
  { l: 'yy', d: 'year' },
];

const monthsShort = ['янв', 'фев', 'мар', 'апр', 'май', 'июн', 'июл', 'авг', 'сен', 'окт', 'ноя', 'дек'];

/** Call it once, before the first screen. */
export function configureDateLibrary(): void {
  dayjs.locale('ru');
  dayjs.extend(updateLocale);
  dayjs.extend(relativeTime, { thresholds });
  dayjs.extend(isSameOrAfter);
  dayjs.extend(duration);
  dayjs.updateLocale('ru', { monthsShort });
}
