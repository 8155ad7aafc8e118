import { act, screen } from '@testing-library/react';
import { Text } from 'react-native';
import { expect, it, vi } from 'vitest';
import { useMount } from '@core/hooks';
import { wait } from '@core/waiting';
import { keyValue } from '@platform/storage';
import { openScreen } from '../../../tests/openScreen';
import { AuthProvider } from './AuthProvider';

it('keeps the app while a sign-out empties the cache', async () => {
  vi.spyOn(keyValue, 'get').mockImplementation(() => wait(10).then(() => null)); // simulates a phone's host, which takes a moment
  const onEnd = vi.fn();
  function App() {
    useMount(() => onEnd);
    return <Text>The app</Text>;
  }
  const Home = () => (
    <AuthProvider>
      <App />
    </AuthProvider>
  );
  const { queryClient } = openScreen(Home);
  await screen.findByText('The app');
  await act(() => queryClient.resetQueries());
  expect(onEnd).not.toHaveBeenCalled();
});
