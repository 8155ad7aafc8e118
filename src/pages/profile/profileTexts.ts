import { plural } from '@core/russian';

const monthText = [
  'января',
  'февраля',
  'марта',
  'апреля',
  'мая',
  'июня',
  'июля',
  'августа',
  'сентября',
  'октября',
  'ноября',
  'декабря',
];

/** The month of a date like "2015-03-20": "марта". */
export const getMonthText = (date = ''): string | undefined =>
  monthText[Number.parseInt(date.split('-')[1] ?? '1', 10) - 1];

export const getYear = (date = ''): string => date.split('-')[0] ?? '';

/** "Все 128 отзывов" */
export const getAllReviewsTitle = (count: number): string =>
  `Все ${count} ${plural(count, 'отзыв', 'отзыва', 'отзывов')}`;

/** Describes the remaining entries of a list after the first: "Ещё 2 записи о работе". */
export function getModeAdditionalInfoTitle(
  list: readonly unknown[],
  ending: string,
  forms: readonly [one: string, few: string, many: string],
): string {
  const count = list.length - 1;
  return `Ещё ${count} ${plural(count, ...forms)} ${ending}`;
}
