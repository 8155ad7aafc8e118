import { act, waitFor } from '@testing-library/react';
import { expect, it, vi } from 'vitest';
import { wait } from '@core/waiting';
import { SCREENS } from '@libs/navigation';
import { notifications } from '@platform/notifications';
import { openScreen } from '../../../tests/openScreen';
import { MainScreen } from './MainScreen';

const { MAIN_SCREEN, PERMISSION_FROM_ZOZ, TOLM_SCREEN } = SCREENS.ROOT;

it('asks for notifications once the customer is there, not over what they have opened meanwhile', async () => {
  const getPermission = vi.spyOn(notifications, 'getPermission').mockImplementation(async () => {
    await wait(100);
    return 'denied';
  });
  const { navigation, openNames } = openScreen(MainScreen, {
    name: MAIN_SCREEN,
    others: (Stack) =>
      [PERMISSION_FROM_ZOZ, TOLM_SCREEN].map((name) => (
        <Stack.Screen key={name} name={name} getComponent={() => () => null} />
      )),
  });
  await waitFor(() => expect(getPermission).toHaveBeenCalled());
  act(() => navigation.navigate(TOLM_SCREEN));
  await act(() => wait(200));
  expect(openNames()).toEqual([MAIN_SCREEN, TOLM_SCREEN]);
  act(() => navigation.goBack());
  await waitFor(() => expect(openNames()).toEqual([MAIN_SCREEN, PERMISSION_FROM_ZOZ]));
  act(() => navigation.goBack()); // without an answer
  await act(() => wait(200));
  expect(openNames()).toEqual([MAIN_SCREEN]);
});
