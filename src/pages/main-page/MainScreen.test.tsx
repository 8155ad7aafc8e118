import { act, waitFor } from '@testing-library/react';
import { expect, it, vi } from 'vitest';
import { wait } from '@core/waiting';
import { SCREENS } from '@libs/navigation';
import { notifications } from '@platform/notifications';
import { openScreen } from '../../../tests/openScreen';
import { holdAnswers } from '../../../tests/withStand';
import { MainScreen } from './MainScreen';

const { MAIN_SCREEN, PERMISSION_FROM_ZOZ, TOLM_SCREEN } = SCREENS.ROOT;

it('asks for notifications once the customer is there, not over what they have opened meanwhile', async () => {
  vi.spyOn(notifications, 'getPermission').mockResolvedValue('denied');
  const { navigation, openNames, queryClient } = openScreen(MainScreen, {
    name: MAIN_SCREEN,
    others: (Stack) =>
      [PERMISSION_FROM_ZOZ, TOLM_SCREEN].map((name) => (
        <Stack.Screen key={name} name={name} getComponent={() => () => null} />
      )),
  });
  const release = holdAnswers();
  act(() => navigation.navigate(TOLM_SCREEN));
  release();
  await waitFor(() => expect(queryClient.getQueriesData({ queryKey: ['MainBlocks'] })[0]?.[1]).toBeDefined());
  await act(() => wait(100));
  expect(openNames()).toEqual([MAIN_SCREEN, TOLM_SCREEN]);
  act(() => navigation.goBack());
  await waitFor(() => expect(openNames()).toEqual([MAIN_SCREEN, PERMISSION_FROM_ZOZ]));
  act(() => navigation.goBack()); // without an answer
  await act(() => wait(100));
  expect(openNames()).toEqual([MAIN_SCREEN]);
});
