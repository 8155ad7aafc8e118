import { QueryClient, QueryClientProvider, useQuery } from '@tanstack/react-query';
import { act, fireEvent, render, screen } from '@testing-library/react';
import type { SharedValue } from 'react-native-reanimated';
import { expect, it, vi } from 'vitest';
import { wait } from '@core/waiting';
import { ThemeProvider } from '../theme';
import { Spinner } from './Spinner';
import { WhenLoaded } from './WhenLoaded';

it('offers another try while there is nothing, and keeps what there is when a later one fails', async () => {
  const client = new QueryClient({ defaultOptions: { queries: { retry: false } } });
  const queryFn = vi.fn(async () => 'Анна');
  queryFn.mockRejectedValueOnce(new Error('Broken'));
  const Screen = () => (
    <WhenLoaded query={useQuery({ queryKey: ['name'], queryFn })}>{(name) => `Это ${name}`}</WhenLoaded>
  );
  render(
    <QueryClientProvider client={client}>
      <ThemeProvider>
        <Screen />
      </ThemeProvider>
    </QueryClientProvider>,
  );
  expect(screen.getByTestId('uiLoader')).toBeTruthy();
  fireEvent.click(await screen.findByRole('button', { name: 'Попробовать еще раз' }));
  await screen.findByText('Это Анна');

  queryFn.mockRejectedValueOnce(new Error('Broken'));
  await act(() => client.refetchQueries());
  expect(client.getQueryState(['name'])?.status).toBe('error');
  expect(screen.getByText('Это Анна')).toBeTruthy();
});

it('never begins to turn a ring that was there for a moment only', async () => {
  const get = vi.fn(() => true);
  const isEnabled = { get } as Partial<SharedValue<boolean>> as SharedValue<boolean>;
  render(<Spinner animationEnabled={isEnabled} />, { wrapper: ThemeProvider }).unmount();
  await wait(50);
  expect(get).not.toHaveBeenCalled();
});
