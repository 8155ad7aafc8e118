import { fireEvent, render, screen } from '@testing-library/react';
import { useState } from 'react';
import { expect, it, vi } from 'vitest';
import { Icon24Search } from '../icons';
import { ThemeProvider } from '../theme';
import { Input } from './Input';
import type { InputProps } from './inputProps';
import { InputWithCheck } from './InputWithCheck';

type Accept = (typed: string) => string | undefined;

/** A field whose value is the result of applying `accept` to the typed text. */
function Field({ start, accept, ...props }: InputProps & { start?: string; accept: Accept }) {
  const [value, setValue] = useState(start);
  const change: InputProps['onChangeText'] = (...args) => {
    setValue(accept(args[0]));
    props.onChangeText?.(...args);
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

it('formats what is typed by the mask, reports text and digits, and keeps the caret beside its digit', () => {
  const { field, onChangeText } = renderField({ mask: '+[0] [000] [000] [00] [00]', start: '79123456' });
  expect(field.value).toBe('+7 912 345 6');

  // Before this event, the browser has already inserted the digit and moved the caret after it.
  fireEvent.change(field, { target: { value: '+7 9012 345 6', selectionStart: 5, selectionEnd: 5 } });
  expect(field.value).toBe('+7 901 234 56');
  expect(field.selectionStart).toBe(5);
  expect(onChangeText).toHaveBeenLastCalledWith('+7 901 234 56', '790123456');
});

it('shows the value that its caller gives, or what was typed if there is none', () => {
  const { field, type } = renderField({ start: '1', accept: (typed) => (typed === 'a' ? undefined : '1') });
  type('1.');
  expect(field.value).toBe('1');
  type('a');
  expect(field.value).toBe('a');
});

it('has one cross, which clears it, reports that and keeps the focus', () => {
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

it('shows the unit behind the typed text, or behind the placeholder', () => {
  const { type } = renderField({ unit: 'м²', unitAlwaysShow: true, unitOverrideValueText: '0' });
  const shown = () => screen.getByText('м²').parentElement?.textContent;
  expect(shown()).toBe('0\u00A0м²');
  type('12');
  expect(shown()).toBe('12\u00A0м²');
});

it('tells screen readers its caption and what is wrong', () => {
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
  fireEvent.click(screen.getByRole('button', { name: 'Пол Мужской' }));
  expect(onPress).toHaveBeenCalledTimes(taps);
  expect(screen.queryByRole('textbox')).toBeNull();
});

it('has the mark of an own answer behind the text', () => {
  render(<InputWithCheck placeholder="Свой вариант" />, { wrapper: ThemeProvider });
  const field = screen.getByRole('textbox');
  const mark = screen.getByRole('checkbox');
  expect(field.compareDocumentPosition(mark)).toBe(Node.DOCUMENT_POSITION_FOLLOWING);
});
