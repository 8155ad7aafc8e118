import dayjs from 'dayjs';
import { MILLISECONDS_IN_DAY } from '@core/dates';

export const isValidDate = (value: unknown): value is Date =>
  value instanceof Date && !Number.isNaN(value.getTime());

/** The time, or the day for older messages. */
export function formatMessageTime(date: Date, now = Date.now()): string {
  const isOld = now - date.getTime() > MILLISECONDS_IN_DAY;
  return dayjs(date).format(isOld ? 'D MMMM' : 'HH:mm');
}
