import { act, render, screen } from '@testing-library/react';
import { Text } from 'react-native';
import { expect, it, vi } from 'vitest';
import { useMount } from '@core/hooks';
import { wait } from '@core/waiting';
import { SCREENS } from '@libs/navigation';
import { keyValue } from '@platform/storage';
import { Screens } from '../../../tests/Screens';
import { withStand } from '../../../tests/withStand';
import { AuthProvider } from './AuthProvider';

it('keeps the app while a sign-out empties the cache', async () => {
  vi.spyOn(keyValue, 'get').mockImplementation(() => wait(10).then(() => null)); // as a phone's host takes its time
  const { queryClient, wrapper: WithStand } = withStand();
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
  render(
    <WithStand>
      <Screens>
        {(Stack) => <Stack.Screen name={SCREENS.ROOT.MAIN_SCREEN} getComponent={() => Home} />}
      </Screens>
    </WithStand>,
  );
  await screen.findByText('The app');
  await act(() => queryClient.resetQueries());
  expect(onEnd).not.toHaveBeenCalled();
});
