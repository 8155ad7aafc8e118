import { fireEvent, render, screen } from '@testing-library/react';
import { type ComponentProps, useState } from 'react';
import { expect, it } from 'vitest';
import { ThemeProvider } from '../theme';
import { TimePicker } from './TimePicker';

type Props = Partial<ComponentProps<typeof TimePicker>>;

function renderPicker(start: string[], props: Props) {
  const reported: string[][] = [];
  function Picked(current: Props) {
    const [slots, setSlots] = useState(start);
    const onChange = (next: string[]) => {
      reported.push(next);
      setSlots(next);
    };
    return <TimePicker {...current} selectedSlots={slots} onChange={onChange} />;
  }
  const { rerender } = render(<Picked {...props} />, { wrapper: ThemeProvider });
  return { reported, change: (next: Props) => rerender(<Picked {...next} />) };
}

it('keeps the selected slots in the order of the day', () => {
  const { reported } = renderPicker(['09:00', '12:00'], {});
  for (const slot of ['10:00', '09:00']) fireEvent.click(screen.getByText(slot));
  expect(reported).toEqual([
    ['09:00', '10:00', '12:00'],
    ['10:00', '12:00'],
  ]);
});

it.each([
  [
    'clears the selection when the length changes',
    ['09:00'],
    { intervalLength: 0 },
    { intervalLength: 2 },
    [[], []],
  ],
  [
    'removes only slots that are no longer offered',
    ['09:00', '12:00'],
    { intervalLength: 0 },
    { intervalLength: 0, minTime: 10 },
    [['12:00']],
  ],
  [
    'does not take NaN for a change of the length',
    ['09:00'],
    { intervalLength: Number.NaN },
    { intervalLength: Number.NaN },
    [],
  ],
])('%s', (_name, start, before, after, expected) => {
  const { reported, change } = renderPicker(start, before);
  expect(reported).toEqual([]);
  change(after);
  change(after);
  expect(reported).toEqual(expected);
});
