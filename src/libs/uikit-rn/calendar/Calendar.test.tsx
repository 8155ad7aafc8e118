import { fireEvent, render, screen } from '@testing-library/react';
import { type ComponentProps, useState } from 'react';
import { expect, it, vi } from 'vitest';
import { ThemeProvider } from '../theme';
import { Calendar } from './Calendar';

/** Presses these days of May 2024, and returns the selected days after each press. */
function pick(days: number[], props: Partial<ComponentProps<typeof Calendar>>) {
  const reported: number[][] = [];
  function Picked() {
    const [selected, setSelected] = useState([new Date(2024, 4, 15)]);
    const onChange = (dates: Date[]) => {
      reported.push(dates.map((date) => date.getDate()));
      setSelected(dates);
    };
    return <Calendar minDate={null} {...props} selectedDays={selected} onChange={onChange} />;
  }
  render(<Picked />, { wrapper: ThemeProvider });
  for (const day of days) fireEvent.click(screen.getByLabelText(new RegExp(` ${day} мая 2024`)));
  return reported;
}

it.each([
  ['one day instead of another', [20, 7], {}, [[20], [7]]],
  ['none after a second press', [15, 15], {}, [[], [15]]],
  ['the same one when it must not be cleared', [15], { allowUnsetDayInSingleMode: false }, []],
  [
    'several in the order of the presses',
    [20, 7, 20],
    { selectionMode: 'Multi' as const },
    [
      [15, 20],
      [15, 20, 7],
      [15, 7],
    ],
  ],
  ['no day before the first one allowed', [13, 14], { minDate: new Date(2024, 4, 14, 15) }, [[14]]],
])('picks %s', (_name, days, props, reported) => {
  expect(pick(days, props)).toEqual(reported);
});

it('shows the month that the arrows or `forceMonth` lead to', () => {
  const onMonthChange = vi.fn();
  const calendar = (forceMonth?: Date) => (
    <Calendar selectedDays={[new Date(2024, 10, 15)]} {...{ forceMonth, onMonthChange }} />
  );
  const { rerender } = render(calendar(), { wrapper: ThemeProvider });
  const title = () => screen.getByRole('heading').getAttribute('aria-label');
  expect(title()).toBe('Ноябрь 2024');
  const next = screen.getByLabelText('Следующий месяц');
  for (let month = 0; month < 5; month += 1) fireEvent.click(next);
  expect(title()).toBe('Апрель 2025');
  expect(onMonthChange).toHaveBeenLastCalledWith(new Date(2025, 3, 1));
  rerender(calendar(new Date(2023, 0, 9)));
  expect(title()).toBe('Январь 2023');
});
