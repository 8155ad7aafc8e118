import { act, fireEvent, screen } from '@testing-library/react';
import { useState } from 'react';
import { Text } from 'react-native';
import { afterEach, expect, it, vi } from 'vitest';
import { logger } from '@core/logger';
import { openScreen } from '../../../tests/openScreen';
import { MainScreenContext, makeMainScreenValues } from './MainScreenContext';
import { useEmptyAnimation } from './useEmptyAnimation';

function Cover() {
  const { visible, isError, handleRefetch } = useEmptyAnimation();
  if (!visible) return <Text>List</Text>;
  return isError ? <Text onPress={handleRefetch}>Error</Text> : <Text>Skeleton</Text>;
}

function Main() {
  const [values] = useState(() => makeMainScreenValues(72));
  return (
    <MainScreenContext value={values}>
      <Cover />
    </MainScreenContext>
  );
}

afterEach(() => void vi.useRealTimers());

it('covers the list until there are rows, and again after each try that fails', async () => {
  vi.spyOn(logger, 'error').mockReturnValue();
  openScreen(Main, { faults: [{ operation: 'MainBlocks', kind: 'status', status: 503, times: 2 }] });
  await screen.findByText('Skeleton');
  for (let failure = 0; failure < 2; failure++) {
    fireEvent.click(await screen.findByText('Error'));
    expect(screen.queryByText('Error')).toBeNull();
  }
  await screen.findByText('List');
});

it('offers to fetch the rows again when no answer comes', async () => {
  vi.useFakeTimers({ shouldAdvanceTime: true });
  const { stand } = openScreen(Main, { faults: [{ operation: 'MainBlocks', kind: 'hang' }] });
  const isAsked = () => stand.received.requests.some(({ operation }) => operation === 'MainBlocks');
  await vi.waitFor(() => expect(isAsked()).toBe(true));
  screen.getByText('Skeleton');
  act(() => void vi.advanceTimersByTime(30_000));
  fireEvent.click(await screen.findByText('Error'));
  await screen.findByText('List');
});
