import { act, fireEvent, render, screen, waitFor } from '@testing-library/react';
import { Keyboard } from 'react-native';
import { expect, it, vi } from 'vitest';
import { KeyboardEvents } from '@platform/keyboard';
import { ThemeProvider } from '../theme';
import { StickyKeyboardBar } from './StickyKeyboardBar';

it('stays on top of the keyboard until "Готово" closes it', async () => {
  const listen = vi.spyOn(KeyboardEvents, 'addListener').mockReturnValue({ remove: vi.fn() } as never);
  const dismiss = vi.spyOn(Keyboard, 'dismiss').mockReturnValue();
  const onKeyboardDidHide = vi.fn();
  render(<StickyKeyboardBar onKeyboardDidHide={onKeyboardDidHide} />, { wrapper: ThemeProvider });
  const tell = (name: string) =>
    listen.mock.calls.find(([event]) => event === name)![1]({ height: 300 } as never);
  expect(screen.queryByText('Готово')).toBeNull();

  act(() => tell('keyboardWillShow'));
  const done = screen.getByText('Готово');
  const bar = done.closest<HTMLElement>('[style*="bottom"]')!;
  await waitFor(() => expect(bar.style.bottom).toBe('300px'));
  fireEvent.click(done);
  expect(dismiss).toHaveBeenCalledOnce();
  await waitFor(() => expect(bar.style.bottom).toBe('0px'));
  tell('keyboardWillHide');
  expect(onKeyboardDidHide).toHaveBeenCalledOnce();
  await waitFor(() => expect(bar.style.bottom).toBe('-56px'));
});
