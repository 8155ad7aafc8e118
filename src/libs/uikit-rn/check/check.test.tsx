import { fireEvent, render, screen } from '@testing-library/react';
import { expect, it, vi } from 'vitest';
import { ThemeProvider } from '../theme';
import { Checkbox } from './Checkbox';
import { Radio } from './Radio';
import { Switcher } from './Switcher';

it.each([
  ['checkbox', Checkbox, false, true],
  ['checkbox', Checkbox, true, false],
  ['switch', Switcher, true, false],
  ['radio', Radio, false, true],
  ['radio', Radio, true, true],
])('a %s reports its new value (%#)', (role, Control, checked, next) => {
  const onChange = vi.fn();
  render(<Control label="Электрика" checked={checked} onChange={onChange} />, { wrapper: ThemeProvider });
  const control = screen.getByRole(role, { name: 'Электрика', checked });
  fireEvent.click(control);
  expect(onChange.mock.calls).toEqual([[next]]);
});

it('a disabled row takes no touches', () => {
  const onChange = vi.fn();
  render(<Checkbox label="Нет отзывов" count={0} disabled onChange={onChange} />, { wrapper: ThemeProvider });
  fireEvent.click(screen.getByRole('checkbox'));
  expect(onChange).not.toHaveBeenCalled();
});
