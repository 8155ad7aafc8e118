import { expect, it } from 'vitest';
import { calculateTimePickerMinTime } from '../date-time/timeSlots';
import { timeSlotsToText } from './timeSlotsToText';

it.each([
  [['09:00-12:00', '12:00-15:00', '18:00-21:00'], true, '09:00-15:00, 18:00-21:00'],
  [['18:00-20:00', '08:00-10:00', '10:00-12:00'], true, '08:00-12:00, 18:00-20:00'],
  [['09:00-12:00', '11:00-13:00'], true, '09:00-12:00, 11:00-13:00'],
  [['14:00', '10:00', '09:00', '11:00'], false, '09:00-11:00, 14:00'],
  [['09:00'], false, '09:00'],
  [[], true, ''],
])('says %j, which are intervals: %s, as "%s"', (slots, interval, text) => {
  expect(timeSlotsToText(slots, interval)).toBe(text);
});

it.each([
  ['2025-05-13', '00:10', 0],
  ['2025-05-13', '09:10', 10],
  ['2025-05-13', '10:31', 12],
  ['2025-05-13', '22:30', 22],
  ['2025-05-13', '22:31', 24],
  ['2025-05-14', '22:31', 0],
  [undefined, '22:31', 0],
])('on the day %s, at %s, the first hour is %i', (day, time, hour) => {
  expect(calculateTimePickerMinTime(day, new Date(`2025-05-13T${time}:00`))).toBe(hour);
});
