import { fireEvent, render, screen } from '@testing-library/react';
import { useState } from 'react';
import { expect, it, vi } from 'vitest';
import { Icon24Search } from '../icons';
import { ThemeProvider } from '../theme';
import { Input } from './Input';
import type { InputProps } from './inputProps';

type Accept = (typed: string) => string | undefined;

/** A field whose caller decides what becomes of each text. */
function Field({ start, accept, ...props }: InputProps & { start?: string; accept: Accept }) {
  const [value, setValue] = useState(start);
  const change: InputProps['onChangeText'] = (...news) => {
    setValue(accept(news[0]));
    props.onChangeText?.(...news);
  };
  return <Input {...props} value={value} onChangeText={change} />;
}

function renderField({
  accept = (typed) => typed,
  ...props
}: InputProps & { start?: string; accept?: Accept }) {
  const onChangeText = vi.fn();
  render(<Field {...props} accept={accept} onChangeText={onChangeText} />, { wrapper: ThemeProvider });
  const field = screen.getByRole<HTMLInputElement>('textbox');
  const type = (value: string) => fireEvent.change(field, { target: { value } });
  return { field, type, onChangeText };
}

it('lays out what is typed into a mask, tells text and digits, and leaves the caret beside its digit', () => {
  const { field, onChangeText } = renderField({ mask: '+[0] [000] [000] [00] [00]', start: '79123456' });
  expect(field.value).toBe('+7 912 345 6');

  // A browser has put in the digit and moved the caret behind it.
  fireEvent.change(field, { target: { value: '+7 9012 345 6', selectionStart: 5, selectionEnd: 5 } });
  expect(field.value).toBe('+7 901 234 56');
  expect(field.selectionStart).toBe(5);
  expect(onChangeText).toHaveBeenLastCalledWith('+7 901 234 56', '790123456');
});

it('shows what its caller makes of a text, and keeps what was typed where the caller has none', () => {
  const { field, type } = renderField({ start: '1', accept: (typed) => (typed === 'a' ? undefined : '1') });
  type('1.');
  expect(field.value).toBe('1');
  type('a');
  expect(field.value).toBe('a');
});

it('has one cross, which empties it, tells so and keeps the focus', () => {
  const onClear = vi.fn();
  const { field, type, onChangeText } = renderField({
    showClearIcon: true,
    onClear,
    trailing: <Icon24Search testID="search" />,
  });
  expect(screen.queryByRole('button')).toBeNull();
  type('кран');
  expect(screen.queryByTestId('search')).toBeNull();

  fireEvent.click(screen.getByRole('button', { name: 'Очистить' }));
  expect(field.value).toBe('');
  expect(onChangeText).toHaveBeenLastCalledWith('');
  expect(onClear).toHaveBeenCalledOnce();
  expect(document.activeElement).toBe(field);
});

it('keeps the unit behind what is typed, or behind the placeholder', () => {
  const { type } = renderField({ unit: 'м²', unitAlwaysShow: true, unitOverrideValueText: '0' });
  const shown = () => screen.getByText('м²').parentElement?.textContent;
  expect(shown()).toBe('0\u00A0м²');
  type('12');
  expect(shown()).toBe('12\u00A0м²');
});

it('is named by its caption, and described by what is wrong', () => {
  renderField({ label: 'Имя', placeholder: 'Анна', help: 'Введите имя', invalid: true });
  const field = screen.getByRole('textbox', { name: 'Имя' });
  const description = document.getElementById(field.getAttribute('aria-describedby')!);
  expect(description?.textContent).toBe('Введите имя');
});

it.each([
  ['a fake field', { fake: true }, 1],
  ['a field that cannot be edited', { editable: false }, 1],
  ['a disabled fake field', { fake: true, fakeDisabled: true }, 0],
])('takes a tap but no text as %s', (_name, props, taps) => {
  const onPress = vi.fn();
  render(<Input {...props} label="Пол" value="Мужской" onPress={onPress} />, { wrapper: ThemeProvider });
  fireEvent.click(screen.getByRole('button', { name: 'Пол, Мужской' }));
  expect(onPress).toHaveBeenCalledTimes(taps);
  expect(screen.queryByRole('textbox')).toBeNull();
});
