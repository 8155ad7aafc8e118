import dayjs from 'dayjs';
import { expect, it } from 'vitest';
import { configureDateLibrary } from '.';

configureDateLibrary();
const now = dayjs('2024-05-31T12:00:00');

it.each([
  ['0:00:20', 'минуту назад'],
  ['0:01:35', '2 минуты назад'],
  ['0:59:20', '59 минут назад'],
  ['0:59:40', 'час назад'],
  ['5:10:00', '5 часов назад'],
  ['23:40:00', 'день назад'],
  ['48:00:00', '2 дня назад'],
  [`${29 * 24 + 20}:00:00`, 'месяц назад'],
  [`${61 * 24}:00:00`, '2 месяца назад'],
  [`${360 * 24}:00:00`, 'год назад'],
  [`${731 * 24}:00:00`, '2 года назад'],
])('%s is told as "%s"', (time, told) => {
  const [hours, minutes, seconds] = time.split(':').map(Number);
  expect(now.subtract(dayjs.duration({ hours, minutes, seconds })).from(now)).toBe(told);
});

it('shortens months without a dot', () => {
  expect([now, dayjs('2024-01-02')].map((date) => date.format('D MMM'))).toEqual(['31 май', '2 янв']);
});
