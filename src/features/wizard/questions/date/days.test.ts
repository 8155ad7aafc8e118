import { execFileSync } from 'node:child_process';
import { expect, it } from 'vitest';
import { createDescriptors, findSelected } from './dateAnswers';
import { addDays, printDayOfYear, readDay } from './days';

it('means the same days as the calendar, just before and after midnight, in any time zone', () => {
  // The time zone applies to a whole process, so this test needs its own.
  const script = `
    const { composeDays, markSelectedDays } = await import('../../../../libs/uikit-rn/calendar/composeDays.ts');
    const { getMonthInfo } = await import('../../../../libs/uikit-rn/calendar/months.ts');
    const { addDays, getRFCDate, toCalendarDay, toCalendarMax, toCalendarMin } = await import('./days.ts');
    for (const zone of ['Europe/Kaliningrad', 'Asia/Kamchatka', 'America/New_York', 'Pacific/Kiritimati']) {
      process.env.TZ = zone;
      // In New York, the second of these nights is followed by a day of 23 hours.
      for (const midnight of [new Date(2026, 4, 13), new Date(2026, 2, 8)])
        for (const now of [new Date(midnight - 1000), new Date(+midnight + 1000)]) {
          const today = getRFCDate(now);
          const until = addDays(today, 2);
          const weeks = composeDays(getMonthInfo(now), toCalendarMin(today), toCalendarMax(until));
          const days = markSelectedDays(weeks, [toCalendarDay(today)]).flat().filter(({ label }) => label);
          const pick = (wanted) => days.filter(wanted).map(({ date }) => getRFCDate(date)).join(' ');
          console.log([zone, today, pick(({ selected }) => selected), pick(({ disabled }) => !disabled)].join(': '));
        }
    }`;
  const args = ['--import', 'tsx', '--input-type=module', '--eval', script];
  const answer = execFileSync(process.execPath, args, { cwd: import.meta.dirname, encoding: 'utf8' });
  const expected = ['Europe/Kaliningrad', 'Asia/Kamchatka', 'America/New_York', 'Pacific/Kiritimati'].flatMap(
    (zone) =>
      ['2026-05-12', '2026-05-13', '2026-03-07', '2026-03-08'].map((today) =>
        [zone, today, today, [0, 1, 2].map((count) => addDays(today, count)).join(' ')].join(': '),
      ),
  );
  expect(answer.trim().split('\n')).toEqual(expected);
});

it.each([
  ['2025-05-01', '2025-05-01'],
  [new Date('2025-05-01T12:00').toISOString(), '2025-05-01'],
  ['', undefined],
  [null, undefined],
  ['soon', undefined],
])('reads %j as %s', (text, day) => {
  expect(readDay(text)).toBe(day);
});

const today = '2025-12-30';
const descriptors = createDescriptors(today);

it('names the ready-made choices', () => {
  expect(descriptors.map(({ label }) => label)).toEqual([
    'Сегодня, 30 декабря',
    'Завтра, 31 декабря',
    'В течение недели, до 6 января',
    'Выберу дни в календаре',
    'Когда удобно специалисту',
  ]);
  expect([today, '2026-01-06'].map((day) => printDayOfYear(day, today))).toEqual([
    '30 декабря',
    '6 января 2026 г.',
  ]);
});

it.each(descriptors.filter(({ id }) => id !== 'calendar'))('finds its own answers again: $label', (each) => {
  expect(findSelected(descriptors, each.createAnswers())).toBe(each.id);
});

it.each([
  ['nothing', '2025-12-30', [], undefined],
  ['the choice of "today", a day later', '2025-12-31', ['2025-12-30'], 'calendar'],
  [
    'a week that started yesterday',
    '2025-12-30',
    Array.from({ length: 7 }, (_, index) => addDays('2025-12-29', index)),
    'calendar',
  ],
])('takes %s for what it is', (_name, now, days, id) => {
  const answers = days.map((date) => ({ type: 'AnswerDate' as const, date }));
  expect(findSelected(createDescriptors(now), answers)).toBe(id);
});
