import { fireEvent, render, screen } from '@testing-library/react';
import { useState } from 'react';
import { expect, it, vi } from 'vitest';
import { ThemeProvider } from '../theme';
import { PhoneInput } from './PhoneInput';

function renderPhone(start: string) {
  const onChangeText = vi.fn();
  const onMaskEndHandler = vi.fn();
  function Phone() {
    const [phone, setPhone] = useState(start);
    const change = (...args: [text: string, rawValue?: string]) => {
      setPhone(args[0]);
      onChangeText(...args);
    };
    return <PhoneInput value={phone} onChangeText={change} onMaskEndHandler={onMaskEndHandler} />;
  }
  render(<Phone />, { wrapper: ThemeProvider });
  const field = screen.getByRole<HTMLInputElement>('textbox', { name: 'Номер телефона' });
  const type = (value: string) => fireEvent.change(field, { target: { value } });
  return { field, type, onChangeText, onMaskEndHandler };
}

it('starts an empty number with the country code', () => {
  const { field, onChangeText, onMaskEndHandler } = renderPhone('');
  expect(field.placeholder).toBe('+7');
  fireEvent.focus(field);
  expect(onChangeText).toHaveBeenCalledWith('7');
  expect(onMaskEndHandler).toHaveBeenLastCalledWith(false, '7');
  expect(field.value).toBe('+7');
});

it('reports at once whether the initial number is complete', () => {
  const { onMaskEndHandler } = renderPhone('79123456789');
  expect(onMaskEndHandler.mock.calls).toEqual([[true, '79123456789']]);
});

it('reports the text as it is, and a complete number always with its country code', () => {
  const { type, onChangeText } = renderPhone('');
  type('+8 912 345 67 8');
  expect(onChangeText).toHaveBeenLastCalledWith('+8 912 345 67 8', '8912345678');
  type('+8 912 345 67 89');
  expect(onChangeText.mock.lastCall?.[1]).toBe('79123456789');
});

it('recognises a pasted number of another country, and that it is complete', () => {
  const { field, type, onMaskEndHandler } = renderPhone('79123456789');
  type('+375 (29) 123-45-67');
  expect(field.value).toBe('+375 29 123 45 67');
  expect(onMaskEndHandler).toHaveBeenLastCalledWith(true, '+375 29 123 45 67');
});
