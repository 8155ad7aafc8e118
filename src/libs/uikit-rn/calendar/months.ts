import { isAfterDate, isBeforeDate } from './compareDates';

export const MONTHS = [
  { id: 'jan', shortName: 'Янв', fullName: 'Январь' },
  { id: 'feb', shortName: 'Фев', fullName: 'Февраль' },
  { id: 'mar', shortName: 'Мар', fullName: 'Март' },
  { id: 'apr', shortName: 'Апр', fullName: 'Апрель' },
  { id: 'may', shortName: 'Май', fullName: 'Май' },
  { id: 'jun', shortName: 'Июн', fullName: 'Июнь' },
  { id: 'jul', shortName: 'Июл', fullName: 'Июль' },
  { id: 'aug', shortName: 'Авг', fullName: 'Август' },
  { id: 'sep', shortName: 'Сен', fullName: 'Сентябрь' },
  { id: 'oct', shortName: 'Окт', fullName: 'Октябрь' },
  { id: 'nov', shortName: 'Ноя', fullName: 'Ноябрь' },
  { id: 'dec', shortName: 'Дек', fullName: 'Декабрь' },
] as const;
export const MONTH_NAMES = MONTHS.map(({ fullName }) => fullName);

export type MonthInfo = {
  /** The weekday, from 1 (Monday) to 7. */
  firstDayOfMonth: number;
  lastDayOfMonth: number;
  daysInMonth: number;
  year: number;
  monthName: string;
  /** 0 is January. */
  monthNumber: number;
};

/** The month of a given time, in this device's time zone. */
export function getMonthInfo(date: Date): MonthInfo {
  const year = date.getFullYear();
  const monthNumber = date.getMonth();
  const lastDay = new Date(year, monthNumber + 1, 0);
  return {
    firstDayOfMonth: new Date(year, monthNumber, 1).getDay() || 7,
    lastDayOfMonth: lastDay.getDay() || 7,
    daysInMonth: lastDay.getDate(),
    year,
    monthName: MONTH_NAMES[monthNumber] ?? '',
    monthNumber,
  };
}

export type DateRange = { minDate?: Date | null; maxDate?: Date | null };

/** Whether the previous and next months contain no selectable days. */
export function isNavigationDisabled(
  { year, monthNumber, daysInMonth }: MonthInfo,
  { minDate, maxDate }: DateRange,
): [left: boolean, right: boolean] {
  const firstDay = new Date(year, monthNumber, 1);
  const lastDay = new Date(year, monthNumber, daysInMonth);
  return [
    Boolean(minDate && !isBeforeDate(minDate, firstDay)),
    Boolean(maxDate && !isAfterDate(maxDate, lastDay)),
  ];
}
