import { chunkArray } from './chunkArray';
import { isAfterDate, isBeforeDate, isDateEqual } from './compareDates';
import type { DateRange, MonthInfo } from './months';
import { DAYS_IN_WEEK } from './weekdays';

export type CalendarDay = {
  /** The day's number. Days of neighbouring months only fill up the weeks, and have none. */
  label?: number;
  date: Date;
  disabled: boolean;
  isToday?: boolean;
  selected?: boolean;
};

/**
 * The first moment that has this date both here and in UTC, so that callers can read it either way: 00:00 UTC, or
 * local midnight in time zones west of it.
 */
const dayInstant = (year: number, month: number, day: number): Date =>
  new Date(Math.max(Date.UTC(year, month, day), new Date(year, month, day).getTime()));

/**
 * Handles the 25-hour day when the clocks change: its end is more than 24 hours after its start, but still the same
 * day.
 */
const isSameDay = (a: Date, b: Date): boolean => a.toDateString() === b.toDateString();

/** The days of a month in whole weeks, from Monday to Sunday. */
export function composeDays(
  { year, monthNumber, daysInMonth, firstDayOfMonth, lastDayOfMonth }: MonthInfo,
  minDate?: DateRange['minDate'],
  maxDate?: DateRange['maxDate'],
): CalendarDay[][] {
  const now = new Date();
  const days: CalendarDay[] = [];
  const end = daysInMonth + DAYS_IN_WEEK - lastDayOfMonth;
  for (let label = 2 - firstDayOfMonth; label <= end; label += 1) {
    const date = dayInstant(year, monthNumber, label);
    if (label < 1 || label > daysInMonth) {
      days.push({ date, disabled: true });
      continue;
    }
    const isTooEarly = Boolean(minDate && isBeforeDate(date, minDate) && !isSameDay(date, minDate));
    const isTooLate = Boolean(maxDate && isAfterDate(date, maxDate));
    days.push({ label, date, disabled: isTooEarly || isTooLate, isToday: isSameDay(date, now) });
  }
  return chunkArray(days, DAYS_IN_WEEK);
}

export const markSelectedDays = (weeks: CalendarDay[][], selectedDays: readonly Date[]): CalendarDay[][] =>
  weeks.map((week) =>
    week.map((day) => ({ ...day, selected: selectedDays.some((date) => isDateEqual(date, day.date)) })),
  );
