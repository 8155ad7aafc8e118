import { MILLISECONDS_IN_DAY } from '@core/dates';

/** Compares two times by whole days. Times less than 24 hours apart count as equal, even on different dates. */
export function compareDates(a: Date, b: Date): -1 | 0 | 1 {
  const days = (a.getTime() - b.getTime()) / MILLISECONDS_IN_DAY;
  if (days >= 1) return 1;
  return days <= -1 ? -1 : 0;
}

export const isDateEqual = (a: Date, b: Date): boolean =>
  a.getDate() === b.getDate() && compareDates(a, b) === 0;

export const isBeforeDate = (a: Date, b: Date): boolean => compareDates(a, b) === -1;

export const isAfterDate = (a: Date, b: Date): boolean => compareDates(a, b) === 1;
