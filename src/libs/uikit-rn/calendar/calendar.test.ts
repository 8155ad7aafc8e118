import { execFileSync } from 'node:child_process';
import { afterEach, describe, expect, it, vi } from 'vitest';
import { chunkArray } from './chunkArray';
import { type CalendarDay, composeDays } from './composeDays';
import { getMonthInfo, isNavigationDisabled } from './months';

afterEach(() => void vi.useRealTimers());

/** One character per day: "." only fills a week, "x" is disabled, "o" can be picked, "T" is today. */
function characterOf({ label, disabled, isToday }: CalendarDay): string {
  if (!label) return '.';
  if (disabled) return 'x';
  return isToday ? 'T' : 'o';
}
const draw = (weeks: CalendarDay[][]) => weeks.map((week) => week.map(characterOf).join('')).join(' ');

it.each([
  ['2024-03-10', '....ooo ooooooo ooooooo ooooooo ooooooo'],
  ['2021-02-10', 'ooooooo ooooooo ooooooo ooooooo'],
  ['2021-08-10', '......o ooooooo ooooooo ooooooo ooooooo oo.....'],
])('fills the weeks of the month of %s', (date, weeks) => {
  expect(draw(composeDays(getMonthInfo(new Date(date))))).toBe(weeks);
});

it('disables the days that are a whole day outside the range', () => {
  const now = new Date(2025, 1, 12, 15);
  vi.useFakeTimers({ now });
  const weeks = composeDays(getMonthInfo(now), now, new Date(2025, 1, 19, 23));
  expect(draw(weeks)).toBe('.....xx xxxxxxx xxToooo ooooxxx xxxxx..');
});

describe('the arrows', () => {
  const february = getMonthInfo(new Date(2025, 1, 1));
  it.each([
    ['nothing limits them', {}, [false, false]],
    [
      'both neighbours have days',
      { minDate: new Date(2025, 0, 30, 23), maxDate: new Date(2025, 2, 1) },
      [false, false],
    ],
    ['only the last day before is left', { minDate: new Date(2025, 0, 31, 1) }, [true, false]],
    ['the range ends with the month', { maxDate: new Date(2025, 1, 28, 23) }, [false, true]],
  ])('are dimmed where no day can be picked: %s', (_name, range, dimmed) => {
    expect(isNavigationDisabled(february, range)).toEqual(dimmed);
  });
});

it('gives every day the same date here and in UTC, and keeps today enabled until midnight, in any time zone', () => {
  const firstOfApril = {
    'Europe/Moscow': '2024-04-01T00:00:00.000Z',
    'Europe/Berlin': '2024-04-01T00:00:00.000Z',
    'Pacific/Auckland': '2024-04-01T00:00:00.000Z',
    'America/New_York': '2024-04-01T04:00:00.000Z',
  };
  // The time zone applies to a whole process, so this test needs its own.
  const script = `
    const { composeDays } = await import('./composeDays.ts');
    const { getMonthInfo } = await import('./months.ts');
    for (const zone of ${JSON.stringify(Object.keys(firstOfApril))}) {
      process.env.TZ = zone;
      const months = Array.from({ length: 12 }, (_, month) => getMonthInfo(new Date(2024, month, 1)));
      const days = months.flatMap((month) => composeDays(month).flat()).filter(({ label }) => label);
      const isOff = ({ label, date }) => date.getDate() !== label || date.getUTCDate() !== label;
      const isOverTooSoon = ({ date }) => {
        const end = new Date(date.getFullYear(), date.getMonth(), date.getDate(), 23, 59);
        return composeDays(getMonthInfo(end), end).flat().find(({ label }) => label === end.getDate()).disabled;
      };
      const wrong = days.filter((day) => isOff(day) || isOverTooSoon(day));
      console.log(JSON.stringify([zone, days[31 + 29 + 31].date, wrong.length]));
    }`;
  const args = ['--import', 'tsx', '--input-type=module', '--eval', script];
  const answer = execFileSync(process.execPath, args, { cwd: import.meta.dirname, encoding: 'utf8' });
  const days = answer
    .trim()
    .split('\n')
    .map((line) => JSON.parse(line) as unknown);
  expect(days).toEqual(Object.entries(firstOfApril).map(([zone, day]) => [zone, day, 0]));
});

it.each([
  [false, [[1, 2], [3, 4], [5]]],
  [true, [[1], [2, 3], [4, 5]]],
])('cuts a list into pieces, the shorter one first: %s', (isRemainderFirst, chunks) => {
  expect(chunkArray([1, 2, 3, 4, 5], 2, isRemainderFirst)).toEqual(chunks);
});
