import { expect, it } from 'vitest';
import { configureDateLibrary } from '@core/dates';
import { describeMeetingDate } from './meetingDate';

configureDateLibrary();

it.each([
  [new Date(2026, 4, 14), 'четверг', '14 мая', '14 мая, в четверг'],
  [new Date(2026, 9, 6), 'вторник', '6 окт', '6 октября, во вторник'],
  [new Date(2026, 1, 1), 'воскресенье', '1 фев', '1 февраля, в воскресенье'],
])('names %s', (date, weekday, shortDate, dateWithWeekday) => {
  const described = describeMeetingDate(date.getTime());
  expect({ ...described, dateWithWeekday: described.dateWithWeekday.replace('\u00A0', ' ') }).toEqual({
    weekday,
    shortDate,
    dateWithWeekday,
  });
});
