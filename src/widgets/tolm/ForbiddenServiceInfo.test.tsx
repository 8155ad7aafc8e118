import { fireEvent, render, screen, waitFor } from '@testing-library/react';
import { Linking } from 'react-native';
import { afterEach, expect, it, vi } from 'vitest';
import { ThemeProvider } from '@libs/uikit-rn';
import { ForbiddenServiceInfo } from './ForbiddenServiceInfo';

afterEach(() => vi.restoreAllMocks());
const show = (code: string) =>
  render(<ForbiddenServiceInfo error={{ code, msg: 'Нельзя' }} />, { wrapper: ThemeProvider });

it.each([
  ['DEFAULT_SERVICE_FORBIDDEN_ERROR', 'Такой услуги на Велто нет'],
  ['TEXT_TOO_LONG', 'Слишком длинный запросДетали задачи можно будет обсудить со специалистом.'],
  ['UNKNOWN_ERROR', 'У нас что-то сломалось.Попробуйте ещё раз позже.'],
  ['toString', 'У нас что-то сломалось.Попробуйте ещё раз позже.'],
])('explains %s', (code, text) => {
  show(code);
  expect(screen.getByTestId('forbidden_service_info').textContent).toBe(text);
});

it.each([true, false])('opens the site of somebody who may help, if the phone can: %s', async (canOpen) => {
  const ask = vi.spyOn(Linking, 'canOpenURL').mockResolvedValue(canOpen);
  const open = vi.spyOn(Linking, 'openURL').mockResolvedValue(undefined);
  show('BABY_SITTERS');
  fireEvent.click(screen.getByText('Kidsout'));
  await waitFor(() => expect(ask).toHaveBeenCalled());
  await Promise.resolve();
  expect(open).toHaveBeenCalledTimes(canOpen ? 1 : 0);
});
