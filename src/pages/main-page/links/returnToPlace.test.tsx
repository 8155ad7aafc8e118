import { act, waitFor } from '@testing-library/react';
import { useEffect } from 'react';
import { expect, it } from 'vitest';
import { wait } from '@core/waiting';
import { useClient, useLogout } from '@entities/client';
import { useReturnAfterSignIn } from '@features/auth';
import { SCREENS } from '@libs/navigation';
import { openScreen } from '../../../../tests/openScreen';
import { MainScreenHeader } from '../header/MainScreenHeader';

const { AUTH, ROOT, SUMMARY } = SCREENS;

it.each([
  ['brings the same customer back to where they were signed out', '42', [ROOT.MAIN_SCREEN, SUMMARY.UK]],
  ['brings nobody else there', '43', [ROOT.MAIN_SCREEN]],
])('a sign-in %s', async (_what, customerId, screens) => {
  let signOut = async () => {};
  function Summary() {
    const logout = useLogout(() => {});
    useEffect(() => {
      signOut = logout;
    }, [logout]);
    useReturnAfterSignIn(() => ({ name: SUMMARY.UK, params: { term: 'Уборка' } }));
    return null;
  }
  const { navigation, openNames, queryClient, world } = openScreen(MainScreenHeader, {
    name: ROOT.MAIN_SCREEN,
    others: (Stack) => (
      <>
        <Stack.Screen name={SUMMARY.UK} getComponent={() => Summary} />
        <Stack.Screen name={AUTH.HOME} getComponent={() => () => null} />
      </>
    ),
  });
  const isLoaded = () => waitFor(() => expect(queryClient.isFetching()).toBe(0));
  await isLoaded();
  act(() => navigation.navigate(SUMMARY.UK));
  await act(() => signOut());
  await waitFor(() => expect(openNames()).toEqual([AUTH.HOME]));

  world.customers[0]!.id = customerId;
  await act(() => queryClient.refetchQueries({ queryKey: useClient.getKey() }));
  act(() => navigation.resetRoot({ routes: [{ name: ROOT.MAIN_SCREEN }] }));
  await isLoaded();
  await act(() => wait(50));
  expect(openNames()).toEqual(screens);
  if (screens.length > 1) expect(navigation.getCurrentRoute()?.params).toEqual({ term: 'Уборка' });
});
