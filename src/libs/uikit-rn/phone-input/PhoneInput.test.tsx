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
    const change = (...news: [text: string, rawValue?: string]) => {
      setPhone(news[0]);
      onChangeText(...news);
    };
    return <PhoneInput value={phone} onChangeText={change} onMaskEndHandler={onMaskEndHandler} />;
  }
  render(<Phone />, { wrapper: ThemeProvider });
  const field = screen.getByRole<HTMLInputElement>('textbox', { name: 'Номер телефона' });
  const type = (value: string) => fireEvent.change(field, { target: { value } });
  return { field, type, onChangeText, onMaskEndHandler };
}

it('begins an empty number with the code of the country', () => {
  const { field, onChangeText, onMaskEndHandler } = renderPhone('');
  expect(field.placeholder).toBe('+7');
  fireEvent.focus(field);
  expect(onChangeText).toHaveBeenCalledWith('7');
  expect(onMaskEndHandler).toHaveBeenLastCalledWith(false, '7');
  expect(field.value).toBe('+7');
});

it('tells at once whether the number it starts with is whole', () => {
  const { onMaskEndHandler } = renderPhone('79123456789');
  expect(onMaskEndHandler.mock.calls).toEqual([[true, '79123456789']]);
});

it('tells the number with its code, whatever was typed, and the text as it stands', () => {
  const { type, onChangeText } = renderPhone('');
  type('+8 912 345 67 8');
  expect(onChangeText).toHaveBeenLastCalledWith('+8 912 345 67 8', '8912345678');
  type('+8 912 345 67 89');
  expect(onChangeText.mock.lastCall?.[1]).toBe('79123456789');
});

it('knows a pasted number of another country, and that it is whole', () => {
  const { field, type, onMaskEndHandler } = renderPhone('79123456789');
  type('+375 (29) 123-45-67');
  expect(field.value).toBe('+375 29 123 45 67');
  expect(onMaskEndHandler).toHaveBeenLastCalledWith(true, '+375 29 123 45 67');
});
