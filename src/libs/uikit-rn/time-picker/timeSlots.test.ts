import { expect, it } from 'vitest';
import { generateTimeSlots } from './timeSlots';

it.each([
  [{}, 25, '00:00', '24:00'],
  [{ minTime: 9, maxTime: 18, intervalLength: 0 }, 10, '09:00', '18:00'],
  [{ minTime: 9, maxTime: 12, intervalLength: Number.NaN }, 4, '09:00', '12:00'],
  [{ minTime: 8, maxTime: 22, intervalLength: 2 }, 7, '08:00-10:00', '20:00-22:00'],
  [{ minTime: 9, maxTime: 22, intervalLength: 2 }, 7, '09:00-11:00', '21:00-23:00'],
  [{ minTime: 9, maxTime: 11, intervalLength: 1 }, 2, '09:00-10:00', '10:00-11:00'],
  [{ minTime: 25, maxTime: 0 }, 25, '00:00', '24:00'],
  [{ minTime: 20, maxTime: 9 }, 0, undefined, undefined],
])('turns %o into %i slots from %s to %s', (props, count, first, last) => {
  const slots = generateTimeSlots(props);
  expect([slots.length, slots[0], slots.at(-1)]).toEqual([count, first, last]);
});
